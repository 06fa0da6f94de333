import { dehydrate, hydrate, type QueryClient } from '@tanstack/react-query';
import { storage } from '@/platform/storage';
import { now } from '../core/clock';
import { QUERY_CACHE_KEY } from '../core/storageKeys';

const MAX_AGE = 7 * 24 * 60 * 60 * 1000;
const WRITE_DELAY = 1000;

function restore(queryClient: QueryClient) {
  const stored = storage.get(QUERY_CACHE_KEY);
  if (!stored) return;
  try {
    const { timestamp, cacheState } = JSON.parse(stored);
    if (!timestamp || now() - timestamp > MAX_AGE) throw new Error('too old');
    // Kept as long as the entry itself: a guest who only looks at the first tab loses no booking.
    hydrate(queryClient, cacheState, { defaultOptions: { queries: { gcTime: MAX_AGE } } });
  } catch {
    storage.remove(QUERY_CACHE_KEY);
  }
}

function save(queryClient: QueryClient) {
  const cacheState = dehydrate(queryClient, {
    // A query that has no answer yet can't be brought back; a secret must not lie in the open.
    shouldDehydrateQuery: ({ state, meta }) => state.data !== undefined && meta?.secret !== true,
    shouldDehydrateMutation: () => false,
  });
  // A query that is being fetched again just now has an answer all the same.
  const queries = cacheState.queries.map(({ promise: _, ...query }) => ({
    ...query,
    state: { ...query.state, status: 'success', fetchStatus: 'idle' },
  }));
  storage.set(
    QUERY_CACHE_KEY,
    JSON.stringify({ timestamp: now(), cacheState: { mutations: [], queries } }),
  );
}

/** Brings back the cache of the last run, then keeps the stored one up to date. */
export function persistQueryCache(queryClient: QueryClient) {
  restore(queryClient);
  let pending = false;
  return queryClient.getQueryCache().subscribe(({ type }) => {
    if (pending || !['added', 'updated', 'removed'].includes(type)) return;
    pending = true;
    setTimeout(() => {
      pending = false;
      save(queryClient);
    }, WRITE_DELAY);
  });
}

/** Drops, now and from the store, whatever was loaded for this guest. */
export function forgetGuest(queryClient: QueryClient, userId: string) {
  queryClient.removeQueries({
    predicate: ({ queryKey }) => (queryKey[1] as { token?: string } | undefined)?.token === userId,
  });
  save(queryClient);
}
