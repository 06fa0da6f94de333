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

/** Seconds after a popup in which further failed queries stay silent. */
const QUIET_TIME = 120;

/** Milliseconds until a query that has failed for good is asked again, at first and at the most. */
const FIRST_PAUSE = 10_000;
const LONGEST_PAUSE = 300_000;

/** Longest wait for new responses after an error, in milliseconds. */
const REPLACE_TIMEOUT_MS = 5000;

/** How often a query had failed when it last succeeded. */
const overcome = new WeakMap<object, number>();

/** What failed to load, or to load anew, is asked for again by itself, less and less often. */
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

/** Why nothing happens in a demo build. */
export const showDemoNotice = () =>
  showAlert('Demo modus', 'Deze actie is geblokkeerd in de demo modus');

interface Guards {
  /** False in a demo build until the debug menu allows changes. */
  enableMutations: boolean;
  /** Tells the guest that there is no connection: for loading, or for a change that can't be made. */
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
      // Offline requests fail like others: the guest is told instead of waiting.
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

/** What failed for want of a connection need not wait for its next try once there is one. */
export function retryNow(queryClient: QueryClient) {
  const loading = queryClient.getQueryCache().findAll({ type: 'active', fetchStatus: 'fetching' });
  for (const query of loading) {
    if (query.state.fetchFailureCount === 0) continue;
    void query.cancel({ silent: true });
    query.fetch().catch(() => {});
  }
}

/**
 * Replaces the responses that the app has read, because one of them may have caused an error. Bookings
 * stay as long as no service responds, because the digital key needs them offline.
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
      ? // Some code reads the guest's bookings from the cache, without a query of its own.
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
  // eslint-disable-next-line react-hooks/refs -- read when a request ends, never while drawing
  const [queryClient] = useState(() => {
    const client = createQueryClient(() => current.current);
    restoreQueryCache(client);
    return client;
  });

  useEffect(() => {
    onlineManager.setEventListener(setOnline =>
      reachability.onChange(online => {
        // Also tells of other changes, such as from Wi-Fi to mobile data.
        const isBack = online && !onlineManager.isOnline();
        setOnline(online);
        if (isBack) retryNow(queryClient);
      }),
    );
    const { writeNow, stop } = persistQueryCache(queryClient);
    const subscription = AppState.addEventListener('change', state => {
      const isHere = state === 'active';
      focusManager.setFocused(isHere);
      // The guest may close the app for good: the next start would show what was before.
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

  // What was refused before the guest signed in again is still wanted.
  useEffect(() => {
    const hasFailed = ({ state }: Query) => state.status === 'error';
    TokenManager.setOnSignedInListener(
      () => void queryClient.refetchQueries({ type: 'active', predicate: hasFailed }),
    );
  }, [queryClient]);

  return <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>;
}
