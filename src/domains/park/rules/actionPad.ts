import type { ReservationRecord } from '@/records/reservationRecord';

export type ActionPadButtonId =
  | 'viewParks'
  | 'bookHoliday'
  | 'addReservation'
  | 'parkMap'
  | 'goodToKnow'
  | 'extras'
  | 'foodAndDrinks'
  | 'atThePark'
  | 'funAndEntertainment'
  | 'login';

interface Guest {
  /** Another app serves the park. */
  hasOwnApp: boolean;
  isLoggedIn: boolean;
  hasGoodToKnowItems: boolean;
  /** The guest's current booking. */
  reservation?: ReservationRecord | undefined;
}

/** The large buttons of the Start tab: what this guest comes for. */
export function chooseActionPadButtons({
  hasOwnApp,
  isLoggedIn,
  hasGoodToKnowItems,
  reservation,
}: Guest): ActionPadButtonId[] {
  if (hasOwnApp) return [];
  // Whoever holds a shared key alone need not be signed in.
  const isStaying = reservation && (isLoggedIn || reservation.type === 'META');
  if (!isStaying) return [isLoggedIn ? 'addReservation' : 'login', 'viewParks', 'bookHoliday'];

  const { type, combiReference, featuresEnabled, parkCode } = reservation;
  const hasExtras = type !== 'META' && !combiReference && featuresEnabled?.extras;
  return [
    ...(hasGoodToKnowItems && parkCode ? (['goodToKnow'] as const) : []),
    'parkMap',
    ...(hasExtras ? (['extras'] as const) : []),
    'foodAndDrinks',
    'atThePark',
    'funAndEntertainment',
  ];
}
