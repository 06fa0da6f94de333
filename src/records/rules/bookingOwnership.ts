import type { BookingEntry, ReservationSets } from './reservationSets';

/**
 * Returns whether a booking is the guest's own, shared with the guest, or both. It is "both" if the
 * booker has also accepted a shared key for the same booking.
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
