import { useGetReservation } from '@/records/reservation';
import type { ReservationRecord } from '@/records/reservationRecord';

type Extra = NonNullable<ReservationRecord['extras']>[number];

/** What the guest has booked with the stay. Whoever holds a shared key alone sees none of it. */
export function useGetExtras({ bookingReference }: { bookingReference?: string }): {
  data: Extra[];
} {
  const { data: reservation } = useGetReservation({ bookingReference, includeMeta: false });
  return { data: reservation?.extras ?? [] };
}
