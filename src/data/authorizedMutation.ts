import { type UseMutationOptions, useMutation } from '@tanstack/react-query';
import { navigateAsync } from '@/core/navigation';
import { RenewalFailed } from '@/session/refreshManager';
import { useUser } from '@/session/userContext';
import { type Operation, performAuthorizedMutation } from './changes';
import { useAuthorizedMutation_EXCEPTION_NOT_AUTHORIZED } from './failures';

/** Opens the sign-in screen. The thrown text tells components to show no message of their own. */
function askToSignIn(): never {
  void navigateAsync('ReAuthenticate');
  throw useAuthorizedMutation_EXCEPTION_NOT_AUTHORIZED;
}

/** Sends mutations for the signed-in guest. */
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
