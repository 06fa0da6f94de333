import { useMutation } from '@tanstack/react-query';
import { sendMutation } from '@/data/changes';
import { isNotAuthorized, request } from '@/services/client';
import { endpointUrl } from '@/services/endpoints';
import { identity, type VariablesOf } from '@/services/graphql';
import { TokenManager } from '@/session/tokenManager';
import { profileQuery } from './profile';

const deletion = identity(`
  mutation deleteAccount($request: DeleteAccountRequest!) {
    deleteAccount(request: $request) { success }
  }
`);

type DeleteAccountRequest = VariablesOf<typeof deletion>['request'];

/**
 * Checks after a failed attempt whether the account was deleted all the same. The service rejects
 * the access token of a deleted account.
 */
async function findDeleted(failure?: unknown) {
  const token = TokenManager.getAccessToken();
  if (!failure || !token || TokenManager.isElligableForRefresh()) return null;
  const isGone = await request(endpointUrl('identity'), profileQuery, {}, token).then(
    () => false,
    isNotAuthorized,
  );
  return isGone ? { success: true } : null;
}

/** Requests the deletion of the account. The service checks the password. */
export function useDeleteAccount() {
  const { mutateAsync } = useMutation({
    async mutationFn(account: DeleteAccountRequest) {
      const send = async () =>
        (await request(endpointUrl('identity'), deletion, { request: account })).deleteAccount;
      return sendMutation('deleteAccount', send, findDeleted);
    },
  });
  return { requestAccountDeletion: mutateAsync };
}
