import type { ReservationRecord } from '@/records/reservationRecord';

export type GuestType =
  'companion' | 'not_logged_in' | 'no_booking' | 'single_booker' | 'combi_booker';

export function useGuestType({
  reservation,
  isLoggedIn,
}: {
  reservation?: ReservationRecord | null;
  isLoggedIn: boolean;
}): GuestType {
  if (reservation?.type === 'META') return 'companion';
  if (!isLoggedIn) return 'not_logged_in';
  if (!reservation?.type) return 'no_booking';
  return reservation.combiReference ? 'combi_booker' : 'single_booker';
}
