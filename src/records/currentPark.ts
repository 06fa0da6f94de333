import { useUser } from '@/session/userContext';
import { type OfPark, useSelectedPark } from './parks';
import { useGetReservation } from './reservation';
import { useGetReservations } from './reservations';

/** Where the guest stays; for a guest without a booking the selected park. Unknown while there may be one. */
export function useCurrentPark(): OfPark {
  const { isLoggedIn } = useUser();
  const { data: bookings } = useGetReservations();
  const { data: stay } = useGetReservation();
  const selected = useSelectedPark();
  if (stay) return { parkCode: stay.parkCode };
  const hasNone = bookings ? bookings.activeBookings.length === 0 : !isLoggedIn;
  return { parkCode: hasNone ? selected.parkCode : undefined };
}
