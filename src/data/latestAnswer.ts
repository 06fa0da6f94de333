import type { QueryClient, QueryKey } from '@tanstack/react-query';

/**
 * Returns the newest cached response whose query key contains the given values. Leave out values
 * that may differ, such as the language.
 */
export function latestAnswer<Data>(queryClient: QueryClient, queryKey: QueryKey): Data | undefined {
  const [newest] = queryClient
    .getQueryCache()
    .findAll({ queryKey, predicate: ({ state }) => state.data !== undefined })
    .sort((a, b) => b.state.dataUpdatedAt - a.state.dataUpdatedAt);
  return newest?.state.data as Data | undefined;
}
