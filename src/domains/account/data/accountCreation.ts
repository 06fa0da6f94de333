import { useMutation } from '@tanstack/react-query';
import { useBrand } from '@/app/components/theme/ThemeProvider';
import { request } from '@/app/data/client';
import { endpointUrl } from '@/app/data/endpoints';
import { identity } from '@/app/data/graphql';
import { useCulture } from '@/app/i18n/CultureProvider';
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
