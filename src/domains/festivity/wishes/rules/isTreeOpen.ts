import type { ReservationRecord } from '@/records/reservationRecord';

interface Situation {
  /** The guest’s own current booking. Shared bookings don’t count. */
  booking: ReservationRecord | undefined;
  isChristmas: boolean;
  /** True if the park has an app of its own, which its guests use instead of this one. */
  hasOwnApp: boolean;
  isLoggedIn: boolean;
}

/**
 * Returns whether the wishing tree is available. This function has a file of its own, so that the
 * app can start without loading the other rules for wishes.
 */
export const isTreeOpen = ({ booking, isChristmas, hasOwnApp, isLoggedIn }: Situation) =>
  isChristmas &&
  isLoggedIn &&
  !hasOwnApp &&
  Boolean(booking?.arrivalDate && booking.departureDate && booking.featuresEnabled?.wishingTree);
