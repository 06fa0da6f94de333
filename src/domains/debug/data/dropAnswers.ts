import type { QueryClient } from '@tanstack/react-query';

/** Forgets every answer of every service. What a screen shows is asked for anew at once. */
export function dropAnswers(client: QueryClient) {
  client.getMutationCache().clear();
  client.removeQueries({ type: 'inactive' });
  return client.resetQueries();
}
