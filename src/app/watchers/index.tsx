import { usePendingAccountVerification } from '@/domains/account';
import { useBookingUpkeep } from '@/domains/bookings';
import { useShakeScenarioSimulator } from '@/domains/debug';
import { useGeofences, useNotifications } from '@/domains/device';
import { useDetermineActiveKey, useHideKeyAfterLogin } from '@/domains/key';
import { useArrivalTasks } from '@/domains/stay';
import { useBlockAppOnBlockingError } from './useBlockAppOnBlockingError';
import { useBlockAppOnDeprecatedVersion } from './useBlockAppOnDeprecatedVersion';
import { useBookingMonitor } from './useBookingMonitor';
import { useCheckForReview } from './useCheckForReview';
import { useDynamicLinks } from './useDynamicLinks';
import { useRefetchActiveReservationOnAppStateChange } from './useRefetchActiveReservationOnAppStateChange';
import { useSheetGivesWay } from './useSheetGivesWay';
import { useUnauthorizedOverlay } from './useUnauthorizedOverlay';

/** Watches over the app from the first view on and draws nothing, so that no screen waits for it. */
export function Watchers() {
  useBlockAppOnDeprecatedVersion();
  useBlockAppOnBlockingError();
  useUnauthorizedOverlay();
  useBookingUpkeep();
  useBookingMonitor();
  useDetermineActiveKey();
  useCheckForReview();
  usePendingAccountVerification();
  useNotifications();
  useGeofences(useArrivalTasks().blockingTasks);
  useDynamicLinks();
  useRefetchActiveReservationOnAppStateChange();
  useShakeScenarioSimulator();
  return <SheetWatchers />;
}

/** Drawn anew with every sheet that opens or closes: nothing else has to be. */
function SheetWatchers() {
  useSheetGivesWay();
  useHideKeyAfterLogin();
  return null;
}
