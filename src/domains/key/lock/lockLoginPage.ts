import type { EventKey } from '@/analytics/events';
import { getParameterByName } from '@/core/addresses';

/**
 * Result of the sign-in at the lock provider, which the app reads from the URL of the loaded page.
 * The result is null while the sign-in is still running.
 */
export type LoginPage =
  | { kind: 'code'; code: string }
  /** The page asks the guest to sign in, because the last sign-in has expired. */
  | { kind: 'form' }
  | { kind: 'failure'; event?: [EventKey, Record<string, string>] }
  | null;

const unknownGuest = ['External login failed', 'User cannot be identified'];

const failure = (error_type: string, reason?: string): LoginPage => ({
  kind: 'failure',
  event: ['LockProviderOIDCError', { error_type, ...(reason && { reason }) }],
});

/**
 * Reads the result of the sign-in from the page's URL. `signInHost` is the host of the page on
 * which guests type their password. If `signInHost` is empty, the app can't detect that page.
 */
export function readLoginPage(address: string, signInHost: string): LoginPage {
  const holds = (part: string) => address.includes(part);
  if (signInHost && holds(`${signInHost}/login.html`)) return { kind: 'form' };
  if (holds('success.html?code='))
    return { kind: 'code', code: getParameterByName('code', address) ?? '' };
  if (holds('/AuthError') || holds('error.html?mode=error')) {
    return getParameterByName('message', address)
      ? failure('oidc-provider-error-page')
      : { kind: 'failure' };
  }
  if (holds('/Error?error=') || holds('/Home/ClientError')) {
    const reason = getParameterByName('error', address);
    if (!reason) return { kind: 'failure' };
    return unknownGuest.includes(reason)
      ? failure('no-user-in-locks-identity-provider')
      : failure('lock-provider-error-page', reason);
  }
  return null;
}
