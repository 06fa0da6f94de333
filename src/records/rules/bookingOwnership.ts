import type { BookingEntry, ReservationSets } from './reservationSets';

/**
 * How the guest holds a booking. "both": somebody shared it with its own booker, who then needs no
 * shared one.
 */
export function getHold(
  { activeBookings, pastBookings }: Pick<ReservationSets, 'activeBookings' | 'pastBookings'>,
  reference: string,
): 'own' | 'shared' | 'both' {
  const isIt = ({ bookingReference }: BookingEntry) => bookingReference === reference;
  const found = [...activeBookings, ...pastBookings].filter(isIt);
  const shared = found.filter(({ type }) => type === 'META');
  if (shared.length === 0) return 'own';
  return shared.length < found.length ? 'both' : 'shared';
}
