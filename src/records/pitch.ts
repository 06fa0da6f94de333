import { useGetReservation } from './reservation';
import { useGetReservations } from './reservations';
import { findPitchBooking } from './rules/bookingPriority';

/**
 * The pitch at which the guest arrives: the one of that number, or else the next one. Who has booked none
 * gets the booking that the app is about.
 */
export function useGetPitch(unitCode?: string) {
  const { data } = useGetReservations();
  const pitch = findPitchBooking(data?.activeBookings ?? [], unitCode);
  return useGetReservation({ bookingReference: pitch?.bookingReference });
}
