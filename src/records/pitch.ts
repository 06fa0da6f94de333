import { useHalfDay } from '@/i18n/dates/today';
import { useGetReservation } from './reservation';
import { useGetReservations } from './reservations';
import { findPitchBooking } from './rules/bookingPriority';

/**
 * Loads the booking of the pitch `unitCode`, a number from a scanned QR code. Without `unitCode`,
 * loads the booking of the next pitch at which the guest has to check in. A guest without a pitch
 * gets the current booking.
 */
export function useGetPitch(unitCode?: string) {
  const { data } = useGetReservations();
  const pitch = findPitchBooking(data?.activeBookings ?? [], useHalfDay(), unitCode);
  return useGetReservation({ bookingReference: pitch?.bookingReference });
}
