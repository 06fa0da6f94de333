import type { ReservationRecord } from '@/records/reservationRecord';

interface Situation {
  /** Current booking of the guest, without shared ones. */
  booking: ReservationRecord | undefined;
  isChristmas: boolean;
  /** True if the park has another app. */
  hasOwnApp: boolean;
  isLoggedIn: boolean;
}

/**
 * Returns whether the wishing tree is available. This is in a file of its own, because every start
 * of the app needs it, unlike the other rules.
 */
export const isTreeOpen = ({ booking, isChristmas, hasOwnApp, isLoggedIn }: Situation) =>
  isChristmas &&
  isLoggedIn &&
  !hasOwnApp &&
  Boolean(booking?.arrivalDate && booking.departureDate && booking.featuresEnabled?.wishingTree);
