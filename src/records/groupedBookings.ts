import { useGetReservation } from './reservation';
import { useGetReservations } from './reservations';
import { getGroupedBookings } from './rules/groupedBookings';
import type { BookingEntry } from './rules/reservationSets';

/** True while the card of the last coming stay is on its way for the first time. */
export function useAwaitsCards() {
  const { groupedComboBookingsActive: groups } = useGetGroupedComboBookings();
  const bookingReference = groups.at(-1)?.partialReservations[0]?.bookingReference;
  const { isLoading, failureCount } = useGetReservation({ bookingReference });
  return bookingReference !== undefined && isLoading && failureCount === 0;
}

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
