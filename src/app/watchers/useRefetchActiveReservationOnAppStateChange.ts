import { useQueryClient } from '@tanstack/react-query';
import { useAppState } from '@/core/useAppState';
import { reservationKey } from '@/records/reservationRecord';

/**
 * Refetches the visible bookings when the guest returns to the app, for example from a payment
 * page. All other bookings are refetched when a screen shows them.
 */
export function useRefetchActiveReservationOnAppStateChange() {
  const queryClient = useQueryClient();
  useAppState({
    onForeground: () => void queryClient.invalidateQueries({ queryKey: [reservationKey] }),
  });
}
