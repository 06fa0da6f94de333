import { useMutation } from '@tanstack/react-query';
import { request } from '@/app/data/client';
import { endpointUrl } from '@/app/data/endpoints';
import { identity, type VariablesOf } from '@/app/data/graphql';

const deletion = identity(`
  mutation deleteAccount($request: DeleteAccountRequest!) {
    deleteAccount(request: $request) { success }
  }
`);

type DeleteAccountRequest = VariablesOf<typeof deletion>['request'];

/** Asks the operator to delete the account. The password proves whose it is. */
export function useDeleteAccount() {
  const { mutateAsync } = useMutation({
    mutationFn: async (account: DeleteAccountRequest) =>
      (await request(endpointUrl('identity'), deletion, { request: account })).deleteAccount,
  });
  return { requestAccountDeletion: mutateAsync };
}
