import { type UseQueryOptions, useMutation, useQuery, useQueryClient } from '@tanstack/react-query';
import { request } from '@/services/client';
import { endpointUrl } from '@/services/endpoints';
import type { Document } from '@/services/graphql';
import { latestAnswer } from './latestAnswer';

export type QueryOptions<Data> = Omit<UseQueryOptions<Data>, 'queryKey' | 'queryFn'>;

/** Returns an empty list if the service has returned none. */
export const present = <Item>(list: Item[] | null) => list ?? [];

interface Operation<Result, Variables, Key extends keyof Result> {
  query: Document<Result, Variables>;
  /** Field of the response that contains the result. */
  outputKey: Key;
}

interface Language {
  cultureCode?: string;
  /** Name of the culture code in the map's queries. */
  countryCode?: string;
}

/**
 * Loads data from the park service, which needs no sign-in. After a change of language, the old
 * response stays until the new one arrives, because a phone without a connection has no other.
 */
export function useParkQuery<
  Result,
  Variables,
  Key extends keyof Result,
  Data = NonNullable<Result[Key]>,
>({
  cacheKey,
  query,
  outputKey,
  variables,
  read,
  options,
}: Operation<Result, Variables, Key> & {
  cacheKey: string;
  variables: Variables;
  /**
   * Converts the response into the result. Without this function, an empty response is an error.
   */
  read?(answer: Result[Key]): Data;
  options?: QueryOptions<Data> | undefined;
}) {
  const queryClient = useQueryClient();
  const { cultureCode, countryCode, ...question } = variables as Language;
  const hasLanguage = (cultureCode ?? countryCode) !== undefined;
  return useQuery<Data>({
    initialData: () =>
      hasLanguage ? latestAnswer<Data>(queryClient, [cacheKey, question]) : undefined,
    initialDataUpdatedAt: 0,
    ...options,
    queryKey: [cacheKey, variables],
    queryFn: async () => {
      const answer = (await request(endpointUrl('park'), query, variables))[outputKey];
      if (read) return read(answer);
      if (!answer) throw new Error('No data');
      return answer as Data;
    },
  });
}

/** Sends mutations to the park service. An empty response is an error. */
export function useParkMutation<Result, Variables, Key extends keyof Result>({
  query,
  outputKey,
}: Operation<Result, Variables, Key>) {
  return useMutation({
    async mutationFn(variables: Variables) {
      const answer = (await request(endpointUrl('park'), query, variables))[outputKey];
      if (!answer) throw new Error('No data');
      return answer;
    },
  });
}
