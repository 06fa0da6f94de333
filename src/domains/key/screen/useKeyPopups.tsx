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

/** Delay before a popup opens, in milliseconds. It lets the guest see the key first. */
const DELAY = 1000;

interface Situation {
  booking?: ReservationRecord;
  isFocused: boolean;
  /** True after the phone's permissions and settings have been checked for the first time. */
  isChecked: boolean;
  isUsable: boolean;
  isArrivalDay: boolean;
  accommodationReady: boolean;
  keyExpired: boolean;
}

/**
 * Shows two popups, each once per booking. The first one says that the accommodation is almost
 * ready. The second one asks the guest to check the accommodation after arrival.
 */
export function useKeyPopups(situation: Situation) {
  const { booking, isFocused, isChecked, isUsable, isArrivalDay, accommodationReady } = situation;
  const text = useText();
  const { demoMode } = useUser();
  const { logEvent } = useMetrics();
  const { openPopup, closePopup } = usePopup();
  const { bookingReference } = booking ?? {};
  const checkAccommodation = `${bookingReference}_checkAccommodationShown`;
  const { data: current } = useGetReservation();
  /**
   * For each popup, the reference of the last booking for which this screen has tried to open the
   * popup. The screen doesn't try again for the same booking.
   */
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
  // Opens the popup `check-accommodation` only after the check-in, and only for the booking on the
  // Home tab. Otherwise, the tab doesn't show the button "Report damage" that the popup mentions.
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
