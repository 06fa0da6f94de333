import { onlineManager } from '@tanstack/react-query';
import { useRef } from 'react';
import { useGetParks } from '@/records/parks';
import { guardParks } from './rules/guards';
import { useGuard } from './useGuard';

/** Time between two attempts to load the list of parks, in milliseconds. */
const RETRY_INTERVAL = 30_000;

/** Blocks the app while the list of parks can't be loaded. */
export function useBlockAppOnBlockingError() {
  const { data, isError, isFetched } = useGetParks({
    options: {
      // Doesn't retry while the phone is offline, because the query refetches automatically when
      // the connection returns.
      refetchInterval: ({ state }) =>
        !state.data?.length && onlineManager.isOnline() && RETRY_INTERVAL,
    },
  });
  const isBlocked = isFetched ? !data?.length : isError;
  // Closes `AppBlocked` only if this watcher has opened it, because the debug menu can open the
  // same screen.
  const wasBlocked = useRef(false);
  useGuard(routes => {
    wasBlocked.current ||= isBlocked;
    return wasBlocked.current ? guardParks(routes, isBlocked) : null;
  }, isBlocked);
}
