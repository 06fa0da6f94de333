import type { QueryClient, QueryKey } from '@tanstack/react-query';

/**
 * The newest answer to the same question in another language: better than none. Of the key's records
 * only the members that count are given.
 */
export function latestAnswer<Data>(queryClient: QueryClient, queryKey: QueryKey): Data | undefined {
  const [newest] = queryClient
    .getQueryCache()
    .findAll({ queryKey, predicate: ({ state }) => state.data !== undefined })
    .sort((a, b) => b.state.dataUpdatedAt - a.state.dataUpdatedAt);
  return newest?.state.data as Data | undefined;
}
