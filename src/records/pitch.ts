import { useHalfDay } from '@/i18n/dates/today';
import { useGetReservation } from './reservation';
import { useGetReservations } from './reservations';
import { findPitchBooking } from './rules/bookingPriority';

/**
 * Loads the booking of a pitch. `unitCode` is the pitch number from a scanned QR code. Without it,
 * the result is the next pitch at which the guest has to check in. A guest without a pitch gets the
 * current booking.
 */
export function useGetPitch(unitCode?: string) {
  const { data } = useGetReservations();
  const pitch = findPitchBooking(data?.activeBookings ?? [], useHalfDay(), unitCode);
  return useGetReservation({ bookingReference: pitch?.bookingReference });
}
