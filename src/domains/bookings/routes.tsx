import { lazyScreen } from '@/app/components/lazyScreen';
import type { ScreenGroup } from '@/app/core/navigation';

const load = () => import('./screens');
const Booking = lazyScreen(load, 'Booking');
export const Bookings = lazyScreen(load, 'Bookings');

export const useReservationScreens: ScreenGroup = stack => (
  <stack.Screen name="Reservation" component={Booking} />
);
