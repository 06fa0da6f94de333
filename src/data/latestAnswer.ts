import type { QueryClient, QueryKey } from '@tanstack/react-query';

/**
 * Returns the newest cached response whose query key contains the values of `queryKey`. A value
 * that is left out, such as the language, can be anything.
 */
export function latestAnswer<Data>(queryClient: QueryClient, queryKey: QueryKey): Data | undefined {
  const [newest] = queryClient
    .getQueryCache()
    .findAll({ queryKey, predicate: ({ state }) => state.data !== undefined })
    .sort((a, b) => b.state.dataUpdatedAt - a.state.dataUpdatedAt);
  return newest?.state.data as Data | undefined;
}
