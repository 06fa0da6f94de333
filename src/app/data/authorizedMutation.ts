import { type UseMutationOptions, useMutation } from '@tanstack/react-query';
import { navigateAsync } from '../core/navigation';
import { RenewalFailed } from '../session/refreshManager';
import { TokenManager } from '../session/tokenManager';
import { useUser } from '../session/userContext';
import { request, ServiceError } from './client';
import { type ClientEndpoint, endpointUrl } from './endpoints';
import { useAuthorizedMutation_EXCEPTION_NOT_AUTHORIZED } from './failures';
import type { Document } from './graphql';

interface Operation<Result, Request, Key extends keyof Result> {
  clientEndpoint: ClientEndpoint;
  /** Declares one variable, `$variables`, of the operation's request type. */
  query: Document<Result, { variables?: Request | null }>;
  outputKey: Key;
  onComplete?(result: Result[Key]): void;
  /** Members of the request that must not be empty. */
  requiredParams?: readonly (keyof Request)[];
}

/** Sends one change, outside the query client: without its offline and demo guards. */
export async function performAuthorizedMutation<Result, Request, Key extends keyof Result>({
  clientEndpoint,
  query,
  outputKey,
  onComplete,
  requiredParams = [],
  variables,
  demoMode = false,
}: Operation<Result, Request, Key> & { variables: Request; demoMode?: boolean }) {
  if (requiredParams.some(name => !variables[name])) throw 'missing params';
  const url = endpointUrl(clientEndpoint);
  if (demoMode) return undefined;
  try {
    const answer = await request(url, query, { variables }, TokenManager.getAccessToken());
    const result = answer[outputKey];
    onComplete?.(result);
    return result;
  } catch (error) {
    if (error instanceof ServiceError) throw new Error(error.message);
    throw error instanceof Error ? new Error('something went wrong 3') : 'something went wrong 2';
  }
}

/** The sign-in opens: the screen that wanted the change has nothing to say. */
function askToSignIn(): never {
  void navigateAsync('ReAuthenticate');
  throw useAuthorizedMutation_EXCEPTION_NOT_AUTHORIZED;
}

/** Changes what belongs to the signed-in guest. */
export function useAuthorizedMutation<Result, Request, Key extends keyof Result>({
  options,
  allowUnauthorized = false,
  enabled = true,
  ...operation
}: Operation<Result, Request, Key> & {
  options?: Omit<UseMutationOptions<Result[Key] | undefined, unknown, Request>, 'mutationFn'>;
  allowUnauthorized?: boolean;
  enabled?: boolean;
}) {
  const { isLoggedIn, isAuthorized, demoMode } = useUser();
  const { mutateAsync } = useMutation({
    ...options,
    // The renewal comes after the query client's guards: offline it could only fail without a word.
    async mutationFn(variables: Request) {
      await TokenManager.refreshIfNeeded().catch(error => {
        if (error instanceof RenewalFailed && error.refused) askToSignIn();
        throw error;
      });
      return performAuthorizedMutation({ ...operation, variables, demoMode });
    },
  });
  return {
    async mutate(variables: Request) {
      if (!isAuthorized) askToSignIn();
      if (!enabled || !(allowUnauthorized || isLoggedIn)) {
        throw new Error('Mutation is not enabled');
      }
      return mutateAsync(variables);
    },
  };
}
