import { notifyManager, useQueryClient } from '@tanstack/react-query';
import { useCallback, useSyncExternalStore } from 'react';
import { latestAnswer } from '@/data/latestAnswer';
import { useDemoRecords } from './demoRecords';
import { type ReservationRecord, reservationKey } from './reservationRecord';

/**
 * Returns the latest response about a booking. It is null if the service doesn't know the booking,
 * and undefined if the booking was never loaded.
 */
type RecordOf = (booking: {
  bookingReference?: string | null;
}) => ReservationRecord | null | undefined;

/**
 * Derives a text from the bookings in the query cache, and updates it when they change. It sends no
 * request. The result is a text, so that the component re-renders only when the content changes.
 */
export function useKnownRecords(read: (recordOf: RecordOf) => string) {
  const queryClient = useQueryClient();
  const demo = useDemoRecords();
  const subscribe = useCallback(
    (onChange: () => void) => {
      const look = notifyManager.batchCalls(onChange);
      return queryClient.getQueryCache().subscribe(({ query }) => {
        if (query.queryKey[0] === reservationKey) look();
      });
    },
    [queryClient],
  );
  return useSyncExternalStore(subscribe, () =>
    read(
      ({ bookingReference }) =>
        // A demo build has no bookings in the query cache.
        demo?.find(bookingReference ?? '') ??
        latestAnswer(queryClient, [reservationKey, { bookingReference }]),
    ),
  );
}
