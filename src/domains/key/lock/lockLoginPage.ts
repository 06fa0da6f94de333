import type { EventKey } from '@/analytics/events';
import { getParameterByName } from '@/core/addresses';

/** Result of a page in the lock provider's sign-in, read from its URL. */
export type LoginPage =
  | { kind: 'code'; code: string }
  /** The guest would have to sign in on this page. */
  | { kind: 'form' }
  | { kind: 'failure'; event?: [EventKey, Record<string, string>] }
  | null;

const unknownGuest = ['External login failed', 'User cannot be identified'];

const failure = (error_type: string, reason?: string): LoginPage => ({
  kind: 'failure',
  event: ['LockProviderOIDCError', { error_type, ...(reason && { reason }) }],
});

/**
 * Reads the result of a page from its URL. `signInHost` is the host of the lock provider's sign-in
 * form. If it is empty, no page counts as the form.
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
