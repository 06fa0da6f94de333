import { type RefObject, useEffect, useEffectEvent } from 'react';
import { useMetrics } from '@/analytics/metrics';
import { failureText, REACT_QUERY_EXCEPTION_OFFLINE } from '@/data/failures';
import { useSaltoUpdater } from '@/domains/key';
import { reachability } from '@/platform/reachability';
import { TokenManager } from '@/session/tokenManager';
import { useRequestActivationCode } from '../../data/activation';
import { getRedirectAddress, useGetNewToken } from '../../data/newToken';
import { forgetCredentials, rememberedCredentials } from '../../data/rememberedCredentials';
import type { LoginErrorType } from '../../rules/loginErrors';
import type { Command, ErrorDetails, SignIn, Submission } from '../../rules/signIn';
import type { LoginWebviewHandle } from '../SAPWebviews';
import type { LoginFormState } from './useLoginForm';
import { type Send, useSignIn } from './useSignIn';

/**
 * Delay before an error is shown, in milliseconds, so that the guest notices that the app has tried
 * to sign in.
 */
const ERROR_DELAY = 600;

const start: SignIn = { view: 'initial', page: 'loading' };

interface Options {
  page: RefObject<LoginWebviewHandle | null>;
  form: LoginFormState;
  requestNewDigitalKey: boolean;
  loginOnly: boolean;
  onComplete?: () => void;
}

/**
 * Returns the state of the sign-in, and executes the commands of the state machine in `signIn.ts`.
 */
export function useLogin({ page, form, requestNewDigitalKey, loginOnly, onComplete }: Options) {
  const { logEvent } = useMetrics();
  const { getToken } = useGetNewToken();
  const { requestActivationCode } = useRequestActivationCode();
  const { removePersonalKey } = useSaltoUpdater();

  async function exchange(code: string, submission: Submission, send: Send) {
    try {
      await TokenManager.setToken(await getToken(code, getRedirectAddress(), submission.email));
      logEvent('LoginSuccess');
    } catch {
      return send({ type: 'failed', error: 'missing_token' });
    }
    // Removes the old digital key, because the app fetches a new one after the sign-in. The sign-in
    // continues even if removing the key fails.
    if (requestNewDigitalKey) await removePersonalKey().catch(() => {});
    const { email, password, storeCredentials } = submission;
    if (storeCredentials) await rememberedCredentials.set(email, password).catch(() => {});
    else await forgetCredentials(email);
    if (!loginOnly) return;
    if (onComplete) onComplete();
    else send({ type: 'complete' });
  }

  async function activate({ email, password }: Submission, send: Send) {
    try {
      const vToken = await requestActivationCode({ email, password });
      send(vToken ? { type: 'activation code sent' } : { type: 'failed', error: 'missing_vToken' });
    } catch (refusal) {
      const isOffline = failureText(refusal) === REACT_QUERY_EXCEPTION_OFFLINE;
      send({ type: 'failed', error: isOffline ? 'no_internet_WebView' : 'missing_vToken' });
    }
  }

  function report(error: LoginErrorType, details: ErrorDetails | undefined, send: Send) {
    console.log('Login failed', error, details);
    if (error === 'invalid_credentials') form.refuse();
    logEvent('LoginError', { error_type: error, ...details });
    setTimeout(send, ERROR_DELAY, { type: 'error due' });
  }

  function perform(command: Command, send: Send) {
    switch (command.do) {
      case 'inject':
        return page.current?.injectLogin(command.submission.email, command.submission.password);
      case 'reload':
        return page.current?.resetWebviewToInitialState();
      case 'exchange':
        return void exchange(command.code, command.submission, send);
      case 'request activation code':
        return void activate(command.submission, send);
      case 'report':
        return report(command.error, command.details, send);
    }
  }

  const { state, send } = useSignIn(start, perform);
  const comeOnline = useEffectEvent(() => send({ type: 'online' }));
  useEffect(() => reachability.onChange(online => online && comeOnline()), []);
  return { state, send };
}
