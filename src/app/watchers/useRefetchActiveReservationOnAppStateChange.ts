import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';
import { useGetReservation } from '@/domains/bookings';

/** The booking may have changed while the phone was in the guest's pocket. */
export function useRefetchActiveReservationOnAppStateChange() {
  const { data, refetch } = useGetReservation({});
  // Without a booking there is nothing to ask for, and asking would fail.
  const refresh = useEffectEvent(() => data && void refetch());

  useEffect(() => {
    let previous = AppState.currentState;
    const subscription = AppState.addEventListener('change', state => {
      if (state === 'active' && (previous === 'inactive' || previous === 'background')) refresh();
      previous = state;
    });
    return () => subscription.remove();
  }, []);
}
