import { notifyManager, useQueryClient } from '@tanstack/react-query';
import { useCallback, useSyncExternalStore } from 'react';
import { latestAnswer } from '@/data/latestAnswer';
import { useDemoRecords } from './demoRecords';
import { type ReservationRecord, reservationKey } from './reservationRecord';

/**
 * Returns the latest response about a booking from the query cache. It is null if the service
 * doesn't know the booking, and undefined if the booking was never loaded.
 */
type RecordOf = (booking: {
  bookingReference?: string | null;
}) => ReservationRecord | null | undefined;

/**
 * Returns the text that `read` creates from the cached bookings. The component re-renders only when
 * this text changes. `read` can't return an object, because React would treat each new object as a
 * change.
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
        // A demo build has no bookings in the query cache, so this uses the mock bookings.
        demo?.find(bookingReference ?? '') ??
        latestAnswer(queryClient, [reservationKey, { bookingReference }]),
    ),
  );
}
