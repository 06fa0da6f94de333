import { addDays } from '@/i18n/dates';
import { startOfParkDay } from '@/i18n/dates/parkTime';
import type { ReservationRecord } from '@/records/reservationRecord';
import { isCheckedIn } from '@/records/rules/arrivalTasks';

export type BannerType =
  | 'UNAUTHORIZED'
  | 'CHECKLIST'
  | 'CHECKIN'
  | 'CHECKLISTOTHER'
  | 'CHECKOUT'
  | 'BACKTORESERVATION'
  | 'LANGUAGENOTAVAILABLE';

/** What the choice depends on. */
export interface Situation {
  booking?: ReservationRecord;
  /** The guest holds it through a shared key alone. */
  isShared: boolean;
  /** Another app serves its park. */
  hasOwnApp: boolean;
  /** Open tasks that hold back the arrival: its own, and those of other stays at the same time. */
  blockingTasks: number;
  blockingTasksOfOthers: number;
  accommodationReady: boolean;
  pitchConfirmed: boolean;

  isLoggedIn: boolean;
  isAuthorized: boolean;
  tab: 'start' | 'park' | 'other';
  /** The selected park, and whether the stay is there. */
  hasSelectedPark: boolean;
  isReservationPark: boolean;
  isLanguageAvailable: boolean;
  /** Its only park has nothing to come back to. */
  isSecondBrand: boolean;
  /** Unix seconds. */
  now: number;
}

/** On the start tab, of a stay that is the guest's own. */
const isOwnStay = ({ isLoggedIn, isShared, tab }: Situation) =>
  isLoggedIn && !isShared && tab === 'start';

/** The first one that holds is shown: the most pressing step comes first. */
const conditions: Record<BannerType, (situation: Situation) => boolean> = {
  UNAUTHORIZED: ({ isLoggedIn, isAuthorized }) => isLoggedIn && !isAuthorized,

  CHECKLIST(situation) {
    const { booking, blockingTasks, hasOwnApp, now } = situation;
    const { seamlessEnabled, arrivalDate, status } = booking ?? {};
    const isAhead = !!arrivalDate && now <= addDays(arrivalDate, 1) && status !== 'DEPARTED';
    return isOwnStay(situation) && !!seamlessEnabled && isAhead && blockingTasks > 0 && !hasOwnApp;
  },

  CHECKIN(situation) {
    const { booking, blockingTasks, accommodationReady, pitchConfirmed, now } = situation;
    const { seamlessEnabled, featuresEnabled, status, arrivalDate } = booking ?? {};
    const isHere = status === 'DEPARTED' || isCheckedIn(status, pitchConfirmed);
    const isMissed = !!arrivalDate && arrivalDate < startOfParkDay(now);
    return (
      isOwnStay(situation) &&
      !!seamlessEnabled &&
      !!featuresEnabled?.checkIn?.manual &&
      accommodationReady &&
      blockingTasks === 0 &&
      !isHere &&
      !isMissed
    );
  },

  CHECKLISTOTHER: ({ tab, blockingTasksOfOthers }) => tab === 'start' && blockingTasksOfOthers > 0,

  CHECKOUT(situation) {
    const { booking, hasOwnApp } = situation;
    const canCheckOut = !!booking?.lockType && !!booking.featuresEnabled?.checkoutNow;
    return isOwnStay(situation) && canCheckOut && booking.status !== 'DEPARTED' && !hasOwnApp;
  },

  BACKTORESERVATION: ({ tab, isReservationPark, hasOwnApp, isSecondBrand }) =>
    tab === 'park' && !isReservationPark && !hasOwnApp && !isSecondBrand,

  LANGUAGENOTAVAILABLE: ({ tab, hasSelectedPark, isLanguageAvailable }) =>
    tab === 'park' && hasSelectedPark && !isLanguageAvailable,
};

export const chooseBanner = (situation: Situation) =>
  (Object.keys(conditions) as BannerType[]).find(type => conditions[type](situation));

type Stay = Pick<ReservationRecord, 'arrivalDate' | 'departureDate'>;

/** Equal at one end, or one within the other. Stays that merely overlap are two journeys. */
export function isSimultaneousBooking(a: Stay, b: Stay) {
  if (!a.arrivalDate || !a.departureDate || !b.arrivalDate || !b.departureDate) return false;
  const arrival = Math.sign(a.arrivalDate - b.arrivalDate);
  const departure = Math.sign(a.departureDate - b.departureDate);
  return arrival * departure <= 0;
}

/** The other stays whose tasks matter, once those of the current one are done. */
export function getOtherStays<
  Entry extends Pick<ReservationRecord, 'bookingReference' | 'type'> & Stay,
>(
  { booking, blockingTasks, hasOwnApp, now, ...situation }: Situation,
  active: Entry[] = [],
): Entry[] {
  const { arrivalDate, seamlessEnabled, bookingReference } = booking ?? {};
  const isAhead = !!arrivalDate && arrivalDate >= startOfParkDay(now);
  const isOwn = isOwnStay({ blockingTasks, hasOwnApp, now, ...situation });
  if (!booking || !isOwn || !seamlessEnabled || !isAhead || blockingTasks > 0 || hasOwnApp) {
    return [];
  }
  return active.filter(
    other =>
      other.bookingReference !== bookingReference &&
      // Its tasks are somebody else's.
      other.type !== 'META' &&
      isSimultaneousBooking(other, booking),
  );
}
