import type { ScreenGroup } from '@/app/core/navigation';
import { part } from './lazy';

const Booking = part('Booking');
export const Bookings = part('Bookings');

export const useReservationScreens: ScreenGroup = stack => (
  <stack.Screen name="Reservation" component={Booking} />
);
