import { useEffect } from 'react';
import { useUser } from '@/app/session/userContext';
import { useGetReservations } from '@/domains/bookings';
import { PERSONAL } from '../rules/restoreKeys';
import { useSaltoUpdater } from './keyStore';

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
}
