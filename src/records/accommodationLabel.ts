import { useHalfDay } from '@/i18n/dates/today';
import { useAccommodationCodeText } from './accommodationText';
import { useListedPark } from './parks';
import type { ReservationRecord } from './reservationRecord';
import { useValidBookings } from './reservations';
import { hasOverlappingBookings } from './rules/bookingPriority';

/**
 * Returns the accommodation and its park if the guest could confuse two accommodations, or else an
 * empty text. Show the label beside a text and never instead of it. A narrow phone may cut off its
 * end.
 */
export function useAccommodationLabel(reservation?: ReservationRecord) {
  const bookings = useValidBookings();
  const park = useListedPark({ parkCode: reservation?.parkCode });
  const { number, type } = useAccommodationCodeText({ reservation, isDetailPage: true });
  const isNeeded = hasOverlappingBookings(bookings, useHalfDay());
  return isNeeded ? [number || type, park?.name].filter(Boolean).join(' · ') : '';
}
