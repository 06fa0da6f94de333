import { setTimeout as wait } from 'node:timers/promises';
import { cookie, originOf, readRecord, redirect, sendHtml, sendJson, type Visit } from '../http.ts';
import { type NextAnswer, newCode, record, takeNext } from '../worlds.ts';
import { page, tellApp } from './page.ts';

/** As the app's settings have them for a build that talks to the sandbox. */
export const addresses = {
  authorize: '/login/sandbox/authorize',
  signIn: '/login/sandbox/sign-in',
  done: '/login/done.html',
  error: '/login/error.html',
  signOut: '/login/logout.html',
};

const errorPage = (message: string) => `${addresses.error}?mode=error&message=${message}`;

/** Where the guest goes who is signed in. Only the app's own redirect address is accepted. */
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
 * The real page carries several forms with the same names; only the elements whose role is
 * "instance" are the live ones.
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

/** GET: the form, or for whoever is signed in already the way back to the app. */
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

/** POST from the form: what the page tells the app, or where it goes. */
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

/** The app's redirect address. It only has to load; some web views report that twice. */
export function done(visit: Visit) {
  const code = visit.world.codes.get(visit.url.searchParams.get('code') ?? '');
  const again = code?.reportTwice ? reload : '';
  if (code) code.reportTwice = false;
  sendHtml(visit, page('You are signed in', again));
}

export const error = (visit: Visit) =>
  sendHtml(visit, page('That did not work', '<p>Please go back to the app and try again.</p>'));
