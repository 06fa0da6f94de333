import { type UseMutationOptions, useMutation } from '@tanstack/react-query';
import { navigateAsync } from '@/core/navigation';
import { RenewalFailed } from '@/session/refreshManager';
import { useUser } from '@/session/userContext';
import { type Operation, performAuthorizedMutation } from './changes';
import { useAuthorizedMutation_EXCEPTION_NOT_AUTHORIZED } from './failures';

/**
 * Opens the sign-in screen and throws a fixed text. Components that catch this text show no error
 * message of their own.
 */
function askToSignIn(): never {
  void navigateAsync('ReAuthenticate');
  throw useAuthorizedMutation_EXCEPTION_NOT_AUTHORIZED;
}

/**
 * Returns a `mutate` function that sends the mutation with the guest's access token. If the guest's
 * sign-in has expired, it opens the sign-in screen instead.
 */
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
    mutationFn: (variables: Request) =>
      performAuthorizedMutation({ ...operation, variables, demoMode }).catch(error => {
        if (error instanceof RenewalFailed && error.refused) askToSignIn();
        throw error;
      }),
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
