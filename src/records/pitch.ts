import { useGetReservation } from './reservation';
import { useGetReservations } from './reservations';
import { findPitch } from './rules/stays';

/**
 * The pitch at which the guest arrives: the one of that number, or else the next one. Who has booked none
 * gets the booking that the app is about.
 */
export function useGetPitch(unitCode?: string) {
  const { data } = useGetReservations();
  const pitch = findPitch(data?.activeBookings ?? [], unitCode);
  return useGetReservation({ bookingReference: pitch?.bookingReference });
}
