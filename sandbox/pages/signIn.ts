import { setTimeout as wait } from 'node:timers/promises';
import { cookie, originOf, readRecord, redirect, sendHtml, sendJson, type Visit } from '../http.ts';
import { type NextAnswer, newCode, record, takeNext } from '../worlds.ts';
import { page, tellApp } from './page.ts';

/**
 * URL paths of the identity provider's pages. The app's settings for the sandbox contain the same
 * paths.
 */
export const addresses = {
  authorize: '/login/sandbox/authorize',
  signIn: '/login/sandbox/sign-in',
  done: '/login/done.html',
  error: '/login/error.html',
  signOut: '/login/logout.html',
};

const errorPage = (message: string) => `${addresses.error}?mode=error&message=${message}`;

/** Returns the URL to which a signed-in guest is redirected, with a new authorisation code. */
function withCode({ world, url }: Visit, email: string, next?: NextAnswer): string {
  const redirectUrl = url.searchParams.get('redirect_uri') ?? '';
  const { code, twice } = (next?.data ?? {}) as { code?: string; twice?: boolean };
  const issued = newCode(world.codes, { email, redirectUrl, reportTwice: twice === true });
  return `${addresses.done}?code=${code ?? issued}`;
}

function knowsTheApp({ url }: Visit, origin: string): boolean {
  const redirectUri = url.searchParams.get('redirect_uri') ?? '';
  return (
    url.searchParams.get('client_id') === 'guest-app' &&
    url.searchParams.get('response_type') === 'code' &&
    url.searchParams.get('scope') === 'openid email profile' &&
    [addresses.done, origin + addresses.done].includes(redirectUri)
  );
}

/**
 * Returns one of the three similar forms of the sign-in page. Only the form "instance" works, and
 * the app must find it to enter the guest's password. The identity provider's real page has such
 * forms, too.
 */
const form = (role: string, button: string) => `
<form data-screenset-roles="${role}" ${role === 'instance' ? '' : 'hidden'}>
  <label>E-mail address <input name="username" data-screenset-roles="${role}" autocomplete="username"></label>
  <label>Password <input name="password" type="password" data-screenset-roles="${role}" autocomplete="current-password"></label>
  <input type="submit" class="gigya-input-submit" data-screenset-roles="${role}" value="${button}">
</form>`;

const signInPage = (readyAfter: number) =>
  page(
    'Sign in',
    `${form('template', 'Register')}${form('template,preview', 'Sign in')}${form('instance', 'Sign in')}
<p role="alert"></p>
<script>${tellApp}
const form = document.querySelector('form[data-screenset-roles="instance"]');
form.addEventListener('submit', async event => {
  event.preventDefault();
  const answer = await fetch('${addresses.signIn}' + location.search, {
    method: 'POST',
    body: JSON.stringify({ username: form.username.value, password: form.password.value }),
  }).then(response => response.json(), () => ({ tell: '{"errorCode":500026,"errorMessage":"No connection"}' }));
  if (answer.redirect) return location.assign(answer.redirect);
  document.querySelector('[role=alert]').textContent = answer.words ?? '';
  tell(answer.tell);
});
addEventListener('load', () => setTimeout(tell, ${readyAfter}, 'ready'));
</script>`,
  );

/** Shows the sign-in page. Redirects a guest who is already signed in. */
export function authorize(visit: Visit) {
  const { world } = visit;
  const next = takeNext(world, 'login-page');
  const status = next?.status ?? 200;
  record(world, { service: 'pages', operation: 'login-page', status });
  if (next?.message !== undefined) return redirect(visit, errorPage(next.message));
  if (status >= 400) return sendHtml(visit, page('Out of order', ''), status);
  if (!knowsTheApp(visit, originOf(visit))) return redirect(visit, errorPage('Invalid%2Bclient'));

  const email = world.sessions.get(cookie(visit, 'session') ?? '');
  if (email) return redirect(visit, withCode(visit, email, takeNext(world, 'login')));
  sendHtml(visit, signInPage(next?.delay ?? 0));
}

/**
 * Handles the submitted sign-in form. The response contains a message for the app, or the URL to
 * open next.
 */
export async function signIn(visit: Visit) {
  const { world, res } = visit;
  const { username, password } = await readRecord(visit);
  const next = takeNext(world, 'login');
  const details = { operation: 'login', variables: { username }, status: 200 };
  const entry = record(world, { service: 'pages', ...details });
  if (next?.delay) await wait(next.delay);

  const refuse = (errorCode: number, errorMessage: string) => {
    entry.error = errorMessage;
    sendJson(visit, { words: errorMessage, tell: JSON.stringify({ errorCode, errorMessage }) });
  };
  if (next?.errorCode) return refuse(next.errorCode, next.message ?? 'General failure');
  const guest = world.state.guests[String(username).trim().toLowerCase()];
  if (!guest || guest.password !== password) return refuse(403042, 'Invalid LoginID');
  if (!guest.verified) {
    return sendJson(visit, { words: 'Please confirm your address.', tell: 'email-unverified' });
  }
  if (!knowsTheApp(visit, originOf(visit))) return refuse(400096, 'Invalid client');

  const session = newCode(world.sessions, guest.email);
  res.setHeader('set-cookie', `session=${session}; Path=/; HttpOnly; SameSite=Lax`);
  sendJson(visit, { redirect: withCode(visit, guest.email, next) });
}

const reload = `<script>addEventListener('load', () => setTimeout(() => location.reload()))</script>`;

/**
 * Shows the last page of the sign-in. The app reads the authorisation code from the page's URL.
 * `reportTwice` loads the page twice, because some web views report a loaded page to the app twice.
 */
export function done(visit: Visit) {
  const code = visit.world.codes.get(visit.url.searchParams.get('code') ?? '');
  const again = code?.reportTwice ? reload : '';
  if (code) code.reportTwice = false;
  sendHtml(visit, page('You are signed in', again));
}

export const error = (visit: Visit) =>
  sendHtml(visit, page('That did not work', '<p>Please go back to the app and try again.</p>'));
