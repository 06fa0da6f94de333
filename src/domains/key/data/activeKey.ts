import { useEffect } from 'react';
import { useMetrics } from '@/app/analytics/metrics';
import { getCurrentUnix } from '@/app/core/clock';
import { useGetReservations } from '@/app/records/reservations';
import { useUser } from '@/app/session/userContext';
import { getKeyHolder, getOwnStay, getStaysOfNow, isShared } from '../rules/keyHolder';
import { PERSONAL } from '../rules/keyMap';
import { activateDevice } from './activation';
import { useSalto, useSaltoUpdater } from './keyStore';
import { useNextTry } from './nextTry';
import { useRenewKey } from './renewKey';
import { SaltoKS } from './saltoKS';
import { useKeyStatus } from './status';

type Entry = NonNullable<ReturnType<typeof useGetReservations>['data']>['activeBookings'][number];

const keyOf = (booking: Entry) =>
  isShared(booking) ? (booking.bookingReference ?? null) : PERSONAL;

/** One key at a time looks for doors. */
export function useDetermineActiveKey() {
  const { userState } = useUser();
  const { data } = useGetReservations();
  const { setActiveKeyReference } = useSaltoUpdater();
  const active = data?.activeBookings ?? [];
  const now = getCurrentUnix();
  const own = getOwnStay(active, now)?.bookingReference ?? undefined;
  const { keyShown } = useKeyStatus({ bookingReference: own });
  const holder = getKeyHolder(active, own !== undefined && keyShown, now);
  const reference = holder ? keyOf(holder) : null;

  // Whenever the list changes: a key that a door has asked for counts no longer.
  useEffect(() => {
    if (userState !== 'initial') setActiveKeyReference(reference);
  }, [userState, data, reference, setActiveKeyReference]);

  useActivationWatch();
  useSharedKeyUpkeep();
  useWaitingKeyUpkeep();
}

/** What was accepted without a connection to fetch it is fetched later: its guest can't sign in for it. */
function useSharedKeyUpkeep() {
  const { userState, demoMode } = useUser();
  const { reference, saltoUserToken, activated, activating } = useSalto();
  const isOfShared = reference !== null && reference !== PERSONAL;
  const isMissing = isOfShared && Boolean(saltoUserToken) && !activated && !activating;
  useNextTry(isMissing && userState === 'onboarded' && !demoMode, useRenewKey());
}

/** The same for one that waits behind the guest's own key: its door gets it only once it is there. */
function useWaitingKeyUpkeep() {
  const { userState, demoMode } = useUser();
  const { reference, deviceId, activating, unfetched } = useSalto();
  const { updateKey } = useSaltoUpdater();
  const { logEvent } = useMetrics();
  const isMissing = unfetched !== undefined && unfetched.reference !== reference && !activating;

  const fetchKey = async () => {
    if (!unfetched) return;
    const key = await activateDevice({ ...unfetched, deviceId, logEvent }).catch(() => undefined);
    if (!key) return;
    const { userToken, ...ids } = key;
    updateKey(unfetched.reference, { ...ids, saltoUserToken: userToken });
  };
  useNextTry(isMissing && userState === 'onboarded' && !demoMode, () => void fetchKey());
}

/** Two houses at once, an own one and a shared one: the door that refuses one key gets the other. */
export function useTryOtherKey() {
  const { reference } = useSalto();
  const { data } = useGetReservations();
  const { setActiveKeyReference } = useSaltoUpdater();

  return async () => {
    const stays = getStaysOfNow(data?.activeBookings ?? [], getCurrentUnix());
    const keys = [...new Set(stays.map(keyOf))];
    const other = keys[(keys.indexOf(reference) + 1) % keys.length];
    if (!other || other === reference) return;
    const isThere = await SaltoKS.hasMobileKey({ bookingReference: other }).catch(() => false);
    if (isThere) setActiveKeyReference(other);
  };
}

/** Milliseconds between two looks, and the looks until an activation counts as failed. */
const INTERVAL = 400;
const LOOKS = 38;

/** Finds out whether the active key is on the phone. While one is being fetched, it waits for it. */
function useActivationWatch() {
  const { userState, demoMode } = useUser();
  const { reference, activated, activating, generatedId } = useSalto();
  const { setActivated, setActivating } = useSaltoUpdater();

  useEffect(() => {
    if (userState !== 'onboarded') return;
    let isOver = false;
    let timer: ReturnType<typeof setTimeout>;
    const look = async (looks: number) => {
      const isThere =
        demoMode ||
        // A kit that does not answer says nothing of the key.
        (await SaltoKS.hasMobileKey({ bookingReference: reference }).catch(() => undefined));
      if (isOver) return;
      if (isThere !== undefined) setActivated(isThere);
      const isSettled = isThere || (isThere === false && !activating) || looks >= LOOKS;
      if (!isSettled) timer = setTimeout(look, INTERVAL, looks + 1);
      // One that has begun in the meantime goes on.
      else if (activating) setActivating(false);
    };
    void look(1);
    return () => {
      isOver = true;
      clearTimeout(timer);
    };
  }, [
    userState,
    demoMode,
    reference,
    activated,
    activating,
    generatedId,
    setActivated,
    setActivating,
  ]);
}
