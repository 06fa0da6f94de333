import { getParameterByName } from '@/core/addresses';
import type { LoginErrorType } from './loginErrors';
import type { PageEvent } from './signIn';

/** Error codes of the identity provider that the app handles. */
const knownErrors = new Map<number | undefined, LoginErrorType>([
  [403042, 'invalid_credentials'],
  [500026, 'no_internet_WebView'],
  [206001, 'pending_registration'],
]);
const HARMLESS = 206006;

/**
 * Returns the event for a message from the identity provider’s page. Most messages cause no event.
 */
export function readMessage(text: string): PageEvent | undefined {
  if (text === 'ready') return { type: 'ready' };
  if (text === 'email-unverified') return { type: 'unverified' };
  if (text === 'logoutSuccess') return { type: 'signed out' };
  if (text === 'logoutError') return { type: 'page failed', error: 'auth_sdk_error', leaves: true };
  if (!text.startsWith('{')) return undefined;

  let failure: { errorCode?: number; errorMessage?: string };
  try {
    failure = JSON.parse(text);
  } catch {
    return { type: 'page failed', error: 'auth_sdk_error' };
  }
  const { errorCode, errorMessage } = failure;
  if (errorCode === HARMLESS) return undefined;
  const known = knownErrors.get(errorCode);
  if (known) return { type: 'page failed', error: known };
  const details = { error_code: errorCode, error_message: errorMessage };
  return { type: 'page failed', error: 'auth_sdk_error', details };
}

/**
 * Returns the event for a URL that the hidden page has opened. A code only counts if the page has
 * opened the app’s redirect URL.
 */
export function readAddress(address: string, redirectUri: string): PageEvent | undefined {
  if (redirectUri && address.startsWith(redirectUri)) {
    const rest = address.slice(redirectUri.length);
    const code = /^\/?[?&]/.test(rest) ? getParameterByName('code', rest) : null;
    if (code !== null) return { type: 'code', code };
  }
  if (!address.includes('error.html?mode=error')) return undefined;
  const isSessionLost = getParameterByName('message', address) === 'Missing+gigya+session';
  return {
    type: 'page failed',
    error: isSessionLost ? 'load_error' : 'redirect_error_html',
    leaves: true,
  };
}

export function readLoadFailure(code: string, description = ''): PageEvent {
  const isOffline = /internet connection|net::ERR_INTERNET_DISCONNECTED/i.test(description);
  return {
    type: 'page failed',
    error: isOffline ? 'no_internet_WebView' : 'load_error',
    details: { error_code: code, error_message: description },
    leaves: true,
  };
}

/**
 * Returns the text as a JavaScript string literal. Escapes two kinds of line breaks that old
 * browsers don’t allow in string literals.
 */
const literal = (value: string) =>
  JSON.stringify(value).replace(/[\u2028\u2029]/g, end => `\\u${end.charCodeAt(0).toString(16)}`);

/**
 * Returns a script that fills in and submits the form of the identity provider. The page has
 * several forms with the same names, and only elements with the role "instance" work. The script
 * does nothing if the page has a different origin.
 */
export const SAPWebviewInject = (username: string, password: string, origin: string) => `(() => {
  if (location.origin !== ${literal(origin)}) return;
  const live = elements =>
    [...elements].find(element => element.getAttribute('data-screenset-roles') === 'instance');
  live(document.getElementsByName('username')).value = ${literal(username)};
  live(document.getElementsByName('password')).value = ${literal(password)};
  live(document.getElementsByClassName('gigya-input-submit')).click();
})();
true;`;
