import { useEffect } from 'react';
import { useUser } from '@/app/session/userContext';
import { useGetReservations } from '@/domains/bookings';
import { PERSONAL } from '../rules/keyMap';
import { useSalto, useSaltoUpdater } from './keyStore';
import { SaltoKS } from './saltoKS';

/** A shared booking's key comes first: its guest has no other. */
export function useDetermineActiveKey() {
  const { userState } = useUser();
  const { data } = useGetReservations();
  const { setActiveKeyReference } = useSaltoUpdater();

  useEffect(() => {
    if (userState === 'initial') return;
    const active = data?.activeBookings ?? [];
    const shared = active.find(({ type }) => type === 'META');
    const own = active.length > 0 ? PERSONAL : null;
    setActiveKeyReference(shared ? (shared.bookingReference ?? null) : own);
  }, [userState, data, setActiveKeyReference]);

  useActivationWatch();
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
