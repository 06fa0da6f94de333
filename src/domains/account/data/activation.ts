import { useMutation } from '@tanstack/react-query';
import { now } from '@/core/clock';
import { sendMutation } from '@/data/changes';
import { useCulture } from '@/i18n/CultureProvider';
import { request, ServiceError } from '@/services/client';
import { endpointUrl } from '@/services/endpoints';
import { identity } from '@/services/graphql';
import { useBrand } from '@/ui/theme/ThemeProvider';
import { CODE_EXPIRED } from '../rules/activationErrors';
import { usePendingAccountVerificationStorage } from './pendingAccountVerification';

const codeQuery = identity(`
  query activationCodeRequest($email: String!, $cultureCode: String!, $brand: String!) {
    activationCodeRequest(email: $email, cultureCode: $cultureCode, brand: $brand) { vToken }
  }
`);

const activation = identity(`
  mutation activateAccount($request: ActivateAccountRequest) {
    activateAccount(request: $request) { success }
  }
`);

/**
 * Lifetime of an access code that the app has requested, in milliseconds. The first access code,
 * which is sent when the account is created, is valid for a day.
 */
const TEN_MINUTES = 600_000;

interface Account {
  email: string;
  password: string;
}

/** Sends an access code by email, with which the guest activates the account. */
export function useRequestActivationCode() {
  const { cultureCode } = useCulture();
  const { brand } = useBrand();
  const storage = usePendingAccountVerificationStorage();
  const { mutateAsync, isPending } = useMutation({
    // Sends the requests one after the other, so that the stored token belongs to the last email
    // that the service has sent.
    scope: { id: 'activationCode' },
    async mutationFn({ email, password }: Account) {
      if (!email || !password || !cultureCode || !brand) return undefined;
      const expiry = now() + TEN_MINUTES;
      try {
        const variables = { email, cultureCode, brand };
        const answer = await request(endpointUrl('identity'), codeQuery, variables);
        const vToken = answer.activationCodeRequest?.vToken;
        if (!vToken) return undefined;
        await storage.set({ expiry, vToken, email, password });
        return vToken;
      } catch {
        return undefined;
      }
    },
  });
  /**
   * `requestActivationCode` returns the token that belongs to the access code, or undefined if the
   * request fails. It rejects only while mutations are blocked, for example because the phone is
   * offline.
   */
  return { requestActivationCode: mutateAsync, isPending };
}

/**
 * Activates the new account with the access code. If that fails, the message of the error
 * determines the text that the guest sees.
 */
export function useActivateAccount() {
  const storage = usePendingAccountVerificationStorage();
  const { mutateAsync } = useMutation({
    async mutationFn(code: string) {
      const { vToken: token, expiry } = await storage.get();
      if (!token) throw new Error('no pending account verification');
      if (expiry && expiry < now()) {
        await storage.remove();
        throw new Error(CODE_EXPIRED);
      }
      try {
        const send = async () => {
          const variables = { request: { code, token } };
          const answer = await request(endpointUrl('identity'), activation, variables);
          return answer.activateAccount ?? { success: false };
        };
        // If an earlier attempt got no response, it may have activated the account. The service
        // then rejects the used code, so a rejection counts as a success here. The sign-in that
        // follows shows whether the account is active.
        const readBack = async (failure?: unknown) =>
          failure instanceof ServiceError ? { success: true } : null;
        return await sendMutation(`activateAccount ${token}`, send, readBack);
      } catch (error) {
        const message = error instanceof ServiceError && error.message;
        throw new Error(message || 'verification failed');
      }
    },
  });
  return { activateAccount: mutateAsync };
}
