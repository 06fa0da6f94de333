import { brand } from '@/core/brand';
import { getCurrentUnix } from '@/core/clock';
import { useKeyStatus } from '@/domains/key';
import { useMetaReservation } from '@/records/MetaReservationProvider';
import { useSelectedLanguageAvailableForPark, useSelectedPark } from '@/records/parks';
import { useGetReservation } from '@/records/reservation';
import { useGetReservations } from '@/records/reservations';
import { getHasOwnApp } from '@/records/rules/ownApp';
import { useUser } from '@/session/userContext';
import { chooseBanner, getOtherStays, type Situation } from '../rules/banners';
import { sumUpTasks } from '../rules/progress';
import { useArrivalTasks } from './arrivalTasks';
import { useConfirmedCampingSpots } from './ConfirmedCampingSpotsProvider';
import { useEachBooking } from './eachBooking';
import { useFocusedTab } from './focusedTab';

const tabs = ['start', 'park'] as const;

/** The banner that is due now, if any, and what it needs to know of the other stays. */
export function useLauncher() {
  const { isLoggedIn, isAuthorized } = useUser();
  const tab = tabs[useFocusedTab()] ?? 'other';
  const { data: current } = useGetReservation();
  const { data: bookings } = useGetReservations();
  const { metaReservations } = useMetaReservation();
  const { blockingTasks } = useArrivalTasks();
  const reference = current?.bookingReference ?? '';
  const { accommodationReady } = useKeyStatus({ bookingReference: reference });
  const { confirmedCampingSpots = [] } = useConfirmedCampingSpots();
  const { park } = useSelectedPark();
  const isLanguageAvailable = useSelectedLanguageAvailableForPark();

  const isShared = metaReservations.some(shared => shared.bookingReference === reference);
  const situation: Situation = {
    booking: current,
    isShared,
    hasOwnApp: getHasOwnApp(brand, current?.parkCode).hasOwnApp,
    blockingTasks,
    blockingTasksOfOthers: 0,
    accommodationReady,
    pitchConfirmed: confirmedCampingSpots.includes(reference),
    isLoggedIn,
    isAuthorized,
    tab,
    hasSelectedPark: Boolean(park),
    isReservationPark: !current || !park || current.parkCode === park.id,
    isLanguageAvailable,
    isSecondBrand: brand === 'ORX',
    now: getCurrentUnix(),
  };

  const others = getOtherStays(situation, bookings?.activeBookings).map(
    ({ bookingReference }) => bookingReference ?? '',
  );
  const { records, probes } = useEachBooking(others);
  // A booking that is still unknown would count as unprepared, and the banner come and go.
  const areKnown = records.every(Boolean);
  const blockingTasksOfOthers = areKnown ? sumUpTasks(records).blockingTasks : 0;
  return {
    type: chooseBanner({ ...situation, blockingTasksOfOthers }),
    others: { blockingTasks: blockingTasksOfOthers, count: others.length },
    probes,
  };
}
