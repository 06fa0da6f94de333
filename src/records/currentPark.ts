import { useUser } from '@/session/userContext';
import { type OfPark, useSelectedPark } from './parks';
import { useGetReservation } from './reservation';
import { useGetReservations } from './reservations';

/**
 * Returns the park of the guest's current booking, or the selected park for a guest without
 * bookings. The park code is undefined until the bookings are loaded.
 */
export function useCurrentPark(): OfPark {
  const { isLoggedIn } = useUser();
  const { data: bookings } = useGetReservations();
  const { data: stay } = useGetReservation();
  const selected = useSelectedPark();
  if (stay) return { parkCode: stay.parkCode };
  const hasNone = bookings ? bookings.activeBookings.length === 0 : !isLoggedIn;
  return { parkCode: hasNone ? selected.parkCode : undefined };
}
