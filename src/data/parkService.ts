import { type UseQueryOptions, useMutation, useQuery, useQueryClient } from '@tanstack/react-query';
import { request } from '@/services/client';
import { endpointUrl } from '@/services/endpoints';
import type { Document } from '@/services/graphql';
import { latestAnswer } from './latestAnswer';

export type QueryOptions<Data> = Omit<UseQueryOptions<Data>, 'queryKey' | 'queryFn'>;

/** Replaces null with an empty list, because the service can return either. */
export const present = <Item>(list: Item[] | null) => list ?? [];

interface Operation<Result, Variables, Key extends keyof Result> {
  query: Document<Result, Variables>;
  /** Field of the response that contains the result. */
  outputKey: Key;
}

interface Language {
  cultureCode?: string;
  /**
   * Language of the response. Most queries call it `cultureCode`, but the map's queries call it
   * `countryCode`.
   */
  countryCode?: string;
}

/**
 * Loads data from the park service, which needs no sign-in. When the guest changes the language,
 * the response in the old language stays until the new one arrives. An offline phone would
 * otherwise have no data.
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

/** Sends mutations to the park service. An empty response counts as an error. */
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
