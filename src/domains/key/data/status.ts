import { useEffect, useRef, useState } from 'react';
import { useBottomSheet } from '@/app/components/sheet/BottomSheetProvider';
import { brand } from '@/app/core/brand';
import { getCurrentUnix } from '@/app/core/clock';
import { TokenManager } from '@/app/session/tokenManager';
import { useUser } from '@/app/session/userContext';
import { getHasOwnApp, useGetReservation } from '@/domains/bookings';
import { PERSONAL } from '../rules/keyMap';
import { getKeyStatus, type KeyStatus } from '../rules/keyStatus';
import { useFacilitiesWithLocks } from './accessTimes';
import { useSalto } from './keyStore';

/** A guest who signs in within a sheet sees the key once that has closed. */
function useIsHiddenAfterLogin() {
  const { isOpen } = useBottomSheet();
  const { token, demoMode } = useUser();
  const [isHidden, setIsHidden] = useState(false);
  const [hadToken] = useState(() => demoMode || TokenManager.hasToken());
  const wasSignedIn = useRef(hadToken);

  useEffect(() => {
    const hasJustSignedIn = token !== '' && !wasSignedIn.current;
    wasSignedIn.current = token !== '';
    setIsHidden(current => token !== '' && isOpen && (current || hasJustSignedIn));
  }, [token, isOpen]);
  return isHidden;
}

/** Whether the key of a booking, or else the active one, is offered, and opens its doors now. */
export function useKeyStatus({ bookingReference }: { bookingReference?: string } = {}): KeyStatus {
  const { reference } = useSalto();
  const { data: booking } = useGetReservation({
    bookingReference: bookingReference || (reference === PERSONAL ? null : reference),
  });
  const { earliestFacilityStartTime, latestFacilityEndTime } = useFacilitiesWithLocks();
  return getKeyStatus(booking, {
    hasOwnApp: getHasOwnApp(brand, booking?.parkCode).hasOwnApp,
    isHidden: useIsHiddenAfterLogin(),
    earliestFacilityStartTime,
    latestFacilityEndTime,
    now: getCurrentUnix(),
  });
}
