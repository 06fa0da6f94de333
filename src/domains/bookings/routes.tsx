import { lazyScreen } from '@/app/components/lazyScreen';
import type { ScreenGroup } from '@/app/core/navigation';

const Booking = lazyScreen(() => import('./screens'), 'Booking');

export const useReservationScreens: ScreenGroup = stack => (
  <stack.Screen name="Reservation" component={Booking} />
);
