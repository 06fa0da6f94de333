import type { ReservationSets } from './reservationSets';

export const referencesOf = ({
  activeBookings,
  pastBookings,
  cancelledBookings,
}: ReservationSets) =>
  [...activeBookings, ...pastBookings, ...cancelledBookings].map(entry => entry.bookingReference);

/** The first coming stay that the guest's lists have not shown before. Shared ones are not welcomed. */
export function findNewBooking({ activeBookings }: ReservationSets, known: Set<unknown>) {
  const found = activeBookings.find(({ bookingReference }) => !known.has(bookingReference));
  if (!found?.bookingReference || !('parkCode' in found) || !found.parkCode) return;
  return { parkCode: found.parkCode, reference: found.bookingReference };
}
