import { useHalfDay } from '@/i18n/dates/today';
import { useGetReservation } from './reservation';
import { useGetReservations } from './reservations';
import { findPitchBooking } from './rules/bookingPriority';

/**
 * Loads the booking of the scanned pitch number. Without a number it loads the pitch at which the
 * guest arrives next. A guest without a pitch gets the current booking.
 */
export function useGetPitch(unitCode?: string) {
  const { data } = useGetReservations();
  const pitch = findPitchBooking(data?.activeBookings ?? [], useHalfDay(), unitCode);
  return useGetReservation({ bookingReference: pitch?.bookingReference });
}
