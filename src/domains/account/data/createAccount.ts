import { useMutation } from '@tanstack/react-query';
import { useCulture } from '@/i18n/CultureProvider';
import { request } from '@/services/client';
import { endpointUrl } from '@/services/endpoints';
import { identity } from '@/services/graphql';
import { useBrand } from '@/ui/theme/ThemeProvider';
import type { NewAccount } from '../rules/newAccount';

const creation = identity(`
  mutation createAccount($request: CreateAccountRequest!, $brand: Brand!, $cultureCode: String!) {
    createAccount(request: $request, brand: $brand, cultureCode: $cultureCode) { success vToken }
  }
`);

export function useCreateAccount() {
  const { cultureCode } = useCulture();
  const { brand } = useBrand();
  const { mutateAsync } = useMutation({
    async mutationFn(account: NewAccount) {
      const variables = { request: account, brand, cultureCode: cultureCode ?? '' };
      return (await request(endpointUrl('identity'), creation, variables)).createAccount;
    },
  });
  return { createAccount: mutateAsync };
}
