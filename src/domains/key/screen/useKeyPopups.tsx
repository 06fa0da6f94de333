import { useEffect, useEffectEvent, useRef } from 'react';
import { useMetrics } from '@/analytics/metrics';
import { KEY_ACCO_ALMOST_READY } from '@/core/storageKeys';
import { useText } from '@/i18n/texts';
import { storage } from '@/platform/storage';
import { useGetReservation } from '@/records/reservation';
import type { ReservationRecord } from '@/records/reservationRecord';
import { useUser } from '@/session/userContext';
import { PopupContent } from '@/ui/popup/PopupContent';
import { usePopup } from '@/ui/popup/PopupProvider';

/** Milliseconds: the guest looks at the key first. */
const DELAY = 1000;

interface Situation {
  booking?: ReservationRecord;
  isFocused: boolean;
  /** The conditions have been looked at. */
  isChecked: boolean;
  isUsable: boolean;
  isArrivalDay: boolean;
  accommodationReady: boolean;
  keyExpired: boolean;
}

/** What the key screen says once about an accommodation: that it is almost ready, and how to begin. */
export function useKeyPopups(situation: Situation) {
  const { booking, isFocused, isChecked, isUsable, isArrivalDay, accommodationReady } = situation;
  const text = useText();
  const { demoMode } = useUser();
  const { logEvent } = useMetrics();
  const { openPopup, closePopup } = usePopup();
  const { bookingReference } = booking ?? {};
  const checkAccommodation = `${bookingReference}_checkAccommodationShown`;
  const { data: current } = useGetReservation();
  /** Once for each house, as long as the screen is there. */
  const tried = useRef({ check: '', almostReady: '' });

  const isOver = situation.keyExpired || booking?.status === 'DEPARTED';
  const isOwnHouse = booking?.type !== 'META' && booking?.unitTypeIndicator !== 'CAMPING';

  const askToCheck = useEffectEvent(() => {
    if (!bookingReference || tried.current.check === bookingReference) return;
    tried.current.check = bookingReference;
    if (isOver || storage.get(checkAccommodation)) return;
    openPopup({
      key: 'check-accommodation',
      disableBackdropClose: true,
      component: (
        <PopupContent
          symbol="attention"
          title={text('app.key.checkAccommodationTitle')}
          text={text('app.key.checkAccommodationText')}
          ctaText={text('app.general.understood')}
          onCTA={() => {
            closePopup();
            storage.set(checkAccommodation, 'true');
          }}
        />
      ),
    });
  });

  const tellAlmostReady = useEffectEvent(() => {
    if (!bookingReference || tried.current.almostReady === bookingReference) return;
    tried.current.almostReady = bookingReference;
    if (storage.get(KEY_ACCO_ALMOST_READY) === bookingReference) return;
    storage.set(KEY_ACCO_ALMOST_READY, bookingReference);
    openPopup({
      key: 'almost-ready',
      disableBackdropClose: true,
      component: (
        <PopupContent
          symbol="info"
          title={text('app.key.status.beforeStay.popup.title')}
          text={text('app.key.status.beforeStay.popup.text')}
          ctaText={text('app.general.understood')}
          closeOnCTA
        />
      ),
    });
  });

  const isSettled = isFocused && isChecked && Boolean(bookingReference);
  // The damage report to which it points comes with the check-in, and is about the stay of the Home tab.
  const isAtHome = current?.bookingReference === bookingReference;
  const isHere = accommodationReady && booking?.holidayStarted === true && isAtHome;
  const asksToCheck = isSettled && isUsable && isHere && isOwnHouse && !demoMode;
  useEffect(() => {
    if (!asksToCheck) return;
    const timer = setTimeout(askToCheck, DELAY);
    return () => clearTimeout(timer);
  }, [asksToCheck, bookingReference]);

  const tells = isSettled && !isUsable && isArrivalDay && !accommodationReady && !isOver;
  useEffect(() => {
    if (!tells) return;
    const timer = setTimeout(tellAlmostReady, DELAY);
    return () => clearTimeout(timer);
  }, [tells, bookingReference]);

  useEffect(() => {
    if (isUsable && isFocused) logEvent('LockKeyActive');
  }, [isUsable, isFocused, isArrivalDay, bookingReference, logEvent]);
}
