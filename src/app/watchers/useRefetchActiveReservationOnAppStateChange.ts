import { useAppState } from '@/core/useAppState';
import { useGetReservation } from '@/records/reservation';

/** The booking may have changed while the phone was in the guest's pocket. */
export function useRefetchActiveReservationOnAppStateChange() {
  const { data, refetch } = useGetReservation({});
  // Without a booking there is nothing to ask for, and asking would fail.
  useAppState({ onForeground: () => data && void refetch() });
}
