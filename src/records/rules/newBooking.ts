import type { ReservationSets } from './reservationSets';

export const referencesOf = ({
  activeBookings,
  pastBookings,
  cancelledBookings,
}: ReservationSets) =>
  [...activeBookings, ...pastBookings, ...cancelledBookings].map(entry => entry.bookingReference);

/** Returns the first active booking that isn't in `known`. Shared bookings never count as new. */
export function findNewBooking({ activeBookings }: ReservationSets, known: Set<unknown>) {
  const found = activeBookings.find(({ bookingReference }) => !known.has(bookingReference));
  if (!found?.bookingReference || !('parkCode' in found) || !found.parkCode) return;
  return { parkCode: found.parkCode, reference: found.bookingReference };
}
