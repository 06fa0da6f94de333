import { getGroupedBookings } from '../rules/groupedBookings';
import type { BookingEntry } from '../rules/reservationSets';
import { useGetReservations } from './reservations';

/** The guest's bookings, those of one combination together; on request of one combination alone. */
export function useGetGroupedComboBookings({ combiReference }: { combiReference?: string } = {}) {
  const { data } = useGetReservations();
  const group = (bookings?: BookingEntry[]) =>
    getGroupedBookings(
      combiReference
        ? bookings?.filter(b => 'combiReference' in b && b.combiReference === combiReference)
        : bookings,
    );
  return {
    groupedComboBookingsActive: group(data?.activeBookings),
    groupedComboBookingsPast: group(data?.pastBookings),
    groupedComboBookingsCancelled: group(data?.cancelledBookings),
  };
}
