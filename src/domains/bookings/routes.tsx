import { screenGroup } from '@/app/core/screenGroup';
import { part } from './lazy';

declare module '@/app/core/routes' {
  interface Routes {
    Reservation: { bookingReference?: string };
  }
}

export const Bookings = part('Bookings');

export const useReservationScreens = screenGroup({ Reservation: part('Booking') });
