import { onlineManager } from '@tanstack/react-query';
import { useRef } from 'react';
import { useGetParks } from '@/records/parks';
import { guardParks } from './rules/guards';
import { useGuard } from './useGuard';

/** Milliseconds between two tries while there are no parks: the screen closes by itself. */
const RETRY_INTERVAL = 30_000;

/** Stops the app while the park service gives no parks, and lets it go on when they are back. */
export function useBlockAppOnBlockingError() {
  const { data, isError, isFetched } = useGetParks({
    options: {
      // A connection that comes back is a reason to try by itself.
      refetchInterval: ({ state }) =>
        !state.data?.length && onlineManager.isOnline() && RETRY_INTERVAL,
    },
  });
  const isBlocked = isFetched ? !data?.length : isError;
  // It closes what it has opened: the debug menu shows the screen too.
  const wasBlocked = useRef(false);
  useGuard(routes => {
    wasBlocked.current ||= isBlocked;
    return wasBlocked.current ? guardParks(routes, isBlocked) : null;
  }, isBlocked);
}
