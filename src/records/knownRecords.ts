import { notifyManager, useQueryClient } from '@tanstack/react-query';
import { useCallback, useSyncExternalStore } from 'react';
import { latestAnswer } from '@/data/latestAnswer';
import { useDemoRecords } from './demoRecords';
import { type ReservationRecord, reservationKey } from './reservationRecord';

/** What the service has last told of a booking: null if it knows none, undefined as long as nobody has asked. */
type RecordOf = (booking: {
  bookingReference?: string | null;
}) => ReservationRecord | null | undefined;

/**
 * Works something out from what is known of several bookings, and again whenever that changes. It asks for
 * nothing. The answer is a text, so that only another one draws anew.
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
        // The demo keeps no answers: of two houses each would count as unknown while the other one is read.
        demo?.find(bookingReference ?? '') ??
        latestAnswer(queryClient, [reservationKey, { bookingReference }]),
    ),
  );
}
