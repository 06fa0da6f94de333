import type { QueryClient } from '@tanstack/react-query';

/** Deletes all cached responses. The queries of visible screens are refetched immediately. */
export function dropAnswers(client: QueryClient) {
  client.getMutationCache().clear();
  client.removeQueries({ type: 'inactive' });
  return client.resetQueries();
}
