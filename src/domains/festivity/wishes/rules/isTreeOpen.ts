import type { ReservationRecord } from '@/records/reservationRecord';

interface Situation {
  /** The current one, unless it is only shared with the guest. */
  booking: ReservationRecord | undefined;
  isChristmas: boolean;
  /** Another app serves the park. */
  hasOwnApp: boolean;
  isLoggedIn: boolean;
}

/** Runs at every start, so it stands apart from the tree's other rules. */
export const isTreeOpen = ({ booking, isChristmas, hasOwnApp, isLoggedIn }: Situation) =>
  isChristmas &&
  isLoggedIn &&
  !hasOwnApp &&
  Boolean(booking?.arrivalDate && booking.departureDate && booking.featuresEnabled?.wishingTree);
