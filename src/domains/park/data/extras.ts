import { useGetReservation } from '@/records/reservation';
import type { ReservationRecord } from '@/records/reservationRecord';

type Extra = NonNullable<ReservationRecord['extras']>[number];

/** Returns the booked extras. A shared booking has none. */
export function useGetExtras({ bookingReference }: { bookingReference?: string }): {
  data: Extra[];
} {
  const { data: reservation } = useGetReservation({ bookingReference, includeMeta: false });
  return { data: reservation?.extras ?? [] };
}
