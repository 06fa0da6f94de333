import { type UseQueryOptions, useMutation, useQuery, useQueryClient } from '@tanstack/react-query';
import { request } from '@/services/client';
import { endpointUrl } from '@/services/endpoints';
import type { Document } from '@/services/graphql';
import { latestAnswer } from './latestAnswer';

export type QueryOptions<Data> = Omit<UseQueryOptions<Data>, 'queryKey' | 'queryFn'>;

/** What there is of a list that may be missing as a whole. */
export const present = <Item>(list: Item[] | null) => list ?? [];

interface Operation<Result, Variables, Key extends keyof Result> {
  query: Document<Result, Variables>;
  /** The operation's field, whose answer is the result. */
  outputKey: Key;
}

interface Language {
  cultureCode?: string;
  /** By this name the map's data take it. */
  countryCode?: string;
}

/**
 * Loads what the park service tells everybody, signed in or not. After a change of language the last
 * one's answer stays until there is another: without a connection the app would forget all it knew.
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
  /** Makes the result of the answer. Without it an empty answer is a failure. */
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

/** Changes something at the park service. An empty answer is a failure. */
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
