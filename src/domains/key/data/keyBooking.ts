import { useGetReservation, useGetReservations } from '@/domains/bookings';
import { PERSONAL } from '../rules/keyMap';
import { useSalto } from './keyStore';

/** The given booking, or else the one whose house the active key opens. */
export function useKeyBooking(bookingReference?: string) {
  const { reference } = useSalto();
  const { data } = useGetReservations();
  const own = data?.activeBookings.find(({ type }) => type !== 'META')?.bookingReference;
  const ofKey = reference === PERSONAL ? own : reference;
  return useGetReservation({ bookingReference: bookingReference || ofKey });
}
