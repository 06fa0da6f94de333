import { useAccommodationCodeText } from './accommodationText';
import { useGetPark } from './park';
import type { ReservationRecord } from './reservationRecord';
import { useGetReservations } from './reservations';

/** Which house is meant, to a guest with several stays; one alone needs no name. A narrow phone may cut its end. */
export function useAccommodationLabel(reservation?: ReservationRecord) {
  const { data: bookings } = useGetReservations();
  const { data: park } = useGetPark({ parkCodeOverride: reservation?.parkCode });
  const { number, type } = useAccommodationCodeText({ reservation, isDetailPage: true });
  const isOneOfSeveral = (bookings?.activeBookings.length ?? 0) > 1;
  return isOneOfSeveral ? [number || type, park?.name].filter(Boolean).join(' · ') : '';
}
