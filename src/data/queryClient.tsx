import {
  focusManager,
  MutationCache,
  onlineManager,
  type Query,
  QueryCache,
  QueryClient,
  QueryClientProvider,
} from '@tanstack/react-query';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { AppState } from 'react-native';
import { getCurrentUnix, now } from '@/core/clock';
import { showAlert } from '@/platform/alert';
import { reachability } from '@/platform/reachability';
import { withTimeout } from '@/platform/withTimeout';
import { TokenManager } from '@/session/tokenManager';
import { useUser } from '@/session/userContext';
import {
  needsSignIn,
  REACT_QUERY_EXCEPTION_DEMO,
  REACT_QUERY_EXCEPTION_OFFLINE,
  retryUpTo,
} from './failures';
import {
  forgetGuest,
  isOfGuest,
  MAX_AGE,
  persistQueryCache,
  restoreQueryCache,
} from './persistence';

/** Time in which the popup for failed queries doesn't open again, in seconds. */
const QUIET_TIME = 120;

/** Shortest and longest delay before a failed query is refetched automatically, in milliseconds. */
const FIRST_PAUSE = 10_000;
const LONGEST_PAUSE = 300_000;

/** Timeout for new responses after an error, in milliseconds. */
const REPLACE_TIMEOUT_MS = 5000;

/** Number of errors that a query had when it last succeeded. */
const overcome = new WeakMap<object, number>();

/**
 * Returns the delay before a failed query is refetched automatically, in milliseconds. The delay
 * doubles with each error. Returns false if a refetch makes no sense.
 */
const askAgain = (query: Query) => {
  const { status, error, errorUpdateCount } = query.state;
  if (
    status !== 'error' ||
    needsSignIn(error, TokenManager.isAuthorized()) ||
    !onlineManager.isOnline()
  )
    return false;
  const failures = errorUpdateCount - (overcome.get(query) ?? 0);
  return Math.min(FIRST_PAUSE * 2 ** (failures - 1), LONGEST_PAUSE);
};

/** Shows an alert that the demo build sends no mutations. */
export const showDemoNotice = () =>
  showAlert('Demo modus', 'Deze actie is geblokkeerd in de demo modus');

interface Guards {
  /** False in a demo build until the debug menu allows mutations. */
  enableMutations: boolean;
  /** Opens a popup about the missing connection, after a failed query or before a mutation. */
  notifyOffline(kind: 'query' | 'mutation'): void;
}

export function createQueryClient(guards: () => Guards) {
  let notifiedAt = Number.NEGATIVE_INFINITY;
  return new QueryClient({
    queryCache: new QueryCache({
      onSuccess: (_, query) => overcome.set(query, query.state.errorUpdateCount),
      async onError() {
        if (await reachability.isOnline()) return;
        const time = getCurrentUnix();
        if (time - notifiedAt <= QUIET_TIME) return;
        notifiedAt = time;
        guards().notifyOffline('query');
      },
    }),
    mutationCache: new MutationCache({
      async onMutate() {
        if (!(await reachability.isOnline())) {
          guards().notifyOffline('mutation');
          throw REACT_QUERY_EXCEPTION_OFFLINE;
        }
        if (!guards().enableMutations) {
          showDemoNotice();
          throw REACT_QUERY_EXCEPTION_DEMO;
        }
      },
    }),
    defaultOptions: {
      // Requests also start offline, because the guest should see an error instead of waiting.
      queries: {
        retry: retryUpTo(2),
        refetchInterval: askAgain as () => number | false,
        staleTime: 120_000,
        gcTime: MAX_AGE,
        networkMode: 'always',
        refetchOnReconnect: true,
      },
      mutations: { networkMode: 'always' },
    },
  });
}

/**
 * Repeats failed queries immediately instead of waiting for their next attempt. Call it when the
 * phone is online again.
 */
export function retryNow(queryClient: QueryClient) {
  const loading = queryClient.getQueryCache().findAll({ type: 'active', fetchStatus: 'fetching' });
  for (const query of loading) {
    if (query.state.fetchFailureCount === 0) continue;
    void query.cancel({ silent: true });
    query.fetch().catch(() => {});
  }
}

/**
 * Replaces the responses that the app has read, because one of them may have caused an error. While
 * no service responds, the bookings stay, because the digital key needs them offline.
 */
export async function replaceResponses(queryClient: QueryClient) {
  const start = now();
  const isNew = ({ state }: Query) => state.dataUpdatedAt >= start;
  // A restored query has no `queryFn` until a component reads it.
  const wasRead = ({ options }: Query) => options.queryFn !== undefined;

  if (onlineManager.isOnline()) {
    const refetched = queryClient.refetchQueries({ predicate: wasRead });
    await withTimeout(REPLACE_TIMEOUT_MS, refetched).catch(() => {});
  }
  const isReachable = queryClient.getQueryCache().getAll().some(isNew);
  const isSuspect = (query: Query) =>
    isReachable
      ? // Some functions read the guest's bookings directly from the cache.
        wasRead(query) || isOfGuest(query.queryKey)
      : wasRead(query) && !query.meta?.keepUntil;
  queryClient.removeQueries({
    type: 'inactive',
    predicate: query => !isNew(query) && isSuspect(query),
  });
}

export function ReactQueryProvider({ children, ...guards }: Guards & { children: ReactNode }) {
  const current = useRef(guards);
  useEffect(() => {
    current.current = guards;
  });
  // eslint-disable-next-line react-hooks/refs -- read when a request ends, never while rendering
  const [queryClient] = useState(() => {
    const client = createQueryClient(() => current.current);
    restoreQueryCache(client);
    return client;
  });

  useEffect(() => {
    onlineManager.setEventListener(setOnline =>
      reachability.onChange(online => {
        // The listener is also called for other changes, such as from Wi-Fi to mobile data.
        const isBack = online && !onlineManager.isOnline();
        setOnline(online);
        if (isBack) retryNow(queryClient);
      }),
    );
    const { writeNow, stop } = persistQueryCache(queryClient);
    const subscription = AppState.addEventListener('change', state => {
      const isHere = state === 'active';
      focusManager.setFocused(isHere);
      // Stores the cache now, because the system or the guest may close the app in the background.
      if (!isHere) writeNow();
    });
    return () => {
      subscription.remove();
      stop();
    };
  }, [queryClient]);

  const { token } = useUser();
  const guest = useRef(token);
  useEffect(() => {
    if (guest.current && guest.current !== token) forgetGuest(queryClient, guest.current);
    guest.current = token;
  }, [queryClient, token]);

  // Refetches the failed queries after the guest has signed in again.
  useEffect(() => {
    const hasFailed = ({ state }: Query) => state.status === 'error';
    TokenManager.setOnSignedInListener(
      () => void queryClient.refetchQueries({ type: 'active', predicate: hasFailed }),
    );
  }, [queryClient]);

  return <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>;
}
