import type { ReservationSets } from './reservationSets';

export const referencesOf = ({
  activeBookings,
  pastBookings,
  cancelledBookings,
}: ReservationSets) =>
  [...activeBookings, ...pastBookings, ...cancelledBookings].map(entry => entry.bookingReference);

/** Returns the first of the guest's own active bookings that isn't in `known`. */
export function findNewBooking({ activeBookings }: ReservationSets, known: Set<unknown>) {
  for (const booking of activeBookings) {
    const { bookingReference: reference } = booking;
    const parkCode = 'parkCode' in booking ? booking.parkCode : undefined;
    if (reference && parkCode && !known.has(reference)) return { parkCode, reference };
  }
}
