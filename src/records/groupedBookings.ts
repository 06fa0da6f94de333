import { useGetReservation } from './reservation';
import { useGetReservations } from './reservations';
import { getGroupedBookings } from './rules/groupedBookings';
import type { BookingEntry } from './rules/reservationSets';

/**
 * Returns true while the last card in the list of bookings is loading for the first time. The
 * button below the cards appears only afterwards, so that it doesn't move.
 */
export function useAwaitsCards() {
  const { groupedComboBookingsActive: groups } = useGetGroupedComboBookings();
  const bookingReference = groups.at(-1)?.partialReservations[0]?.bookingReference;
  const { isLoading, failureCount } = useGetReservation({ bookingReference });
  return bookingReference !== undefined && isLoading && failureCount === 0;
}

/**
 * Returns the guest's bookings and groups those that were booked together. With `combiReference` it
 * returns that group alone.
 */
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
