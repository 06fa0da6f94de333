import { createHash } from 'node:crypto';
import { setTimeout as wait } from 'node:timers/promises';
import { CLIENT_BUG, ClientBug } from '../graphql.ts';
import {
  cookie,
  originOf,
  readRecord,
  readText,
  redirect,
  sendHtml,
  sendJson,
  type Visit,
} from '../http.ts';
import { page, tellApp } from '../pages/page.ts';
import { newCode, record, takeNext } from '../worlds.ts';

/**
 * URL paths of the lock provider's pages. A guest who is signed in at the identity provider goes
 * directly to `success`.
 */
const addresses = { success: '/lock/identity/success.html', signIn: '/lock/sign-in/login.html' };

/**
 * Records the request, and sends the result of `handle`. Sends another response if a test has
 * prepared one with `POST /sandbox/next`.
 */
async function answer(
  visit: Visit,
  operation: string,
  handle: () => unknown | Promise<unknown>,
): Promise<void> {
  const next = takeNext(visit.world, operation);
  const entry = record(visit.world, { service: 'lock', operation });
  if (next?.delay) await wait(next.delay);
  let status = next?.status ?? 200;
  let value: unknown = next?.data ?? {};
  if (!next || (status < 400 && !('data' in next))) {
    try {
      value = await handle();
      if (value === undefined) status = 204;
    } catch (error) {
      status = 403;
      entry.error = (error as Error).message;
      value = { error: entry.error };
    }
  }
  entry.status = status;
  if (status === 204) visit.res.writeHead(204).end();
  else sendJson(visit, value, status);
}

function refuse(reason: string): never {
  throw new Error(reason);
}

/**
 * Returns the owner of the token: the guest's email address, or the booking reference for a shared
 * key, which needs no account. Throws an error if the token is invalid.
 */
function ownerOf({ req, world }: Visit): string {
  const token = req.headers.authorization?.replace(/^Bearer /, '') ?? '';
  return world.lockCloud.tokens.get(token) ?? refuse('unknown token');
}

const challengeOf = (verifier: string) => createHash('sha256').update(verifier).digest('base64url');

function exchange({ world }: Visit, form: URLSearchParams): { access_token: string } {
  const { codes, shareCodes, tokens } = world.lockCloud;
  const value = (name: string) => form.get(name) ?? '';
  if (value('grant_type') === 'access_code') {
    const shared = shareCodes.get(value('access_code'));
    if (value('client_id') !== 'shared-key')
      throw new ClientBug('wrong client_id for a shared key');
    if (!shared || shared.until < Date.now() / 1000) refuse('the code has ended');
    return { access_token: newCode(tokens, shared.bookingReference) };
  }
  const code = codes.get(value('code'));
  codes.delete(value('code'));
  if (
    value('grant_type') !== 'authorization_code' ||
    value('client_id') !== 'guest-app' ||
    !value('redirect_uri').endsWith(addresses.success)
  ) {
    throw new ClientBug('the client of a guest');
  }
  if (code?.challenge !== challengeOf(value('code_verifier'))) refuse('unknown code');
  return { access_token: newCode(tokens, code.owner) };
}

/** Parameters that the app has to send to the sign-in page, in addition to its challenge. */
const expected = {
  client_id: 'guest-app',
  scope: 'user_api.full_access',
  response_type: 'code',
  response_mode: 'query',
  code_challenge_method: 'S256',
};

function authorize(visit: Visit) {
  const { world, url } = visit;
  const next = takeNext(world, 'lock-page');
  const status = next?.status ?? 200;
  const entry = record(world, { service: 'lock', operation: 'lock-page', status });
  if (status >= 400) return sendHtml(visit, page('Out of order', ''), status);
  if (next?.data === 'error') {
    return sendHtml(visit, page('Out of order', `<script>${tellApp} tell('error')</script>`));
  }
  const reason = next?.message;
  if (reason) return redirect(visit, `/lock/identity/Error?error=${encodeURIComponent(reason)}`);

  for (const [name, value] of Object.entries(expected)) {
    if (url.searchParams.get(name) === value) continue;
    entry.error = `${CLIENT_BUG}${name} "${url.searchParams.get(name)}"`;
    return redirect(visit, '/lock/identity/Error?error=invalid_request');
  }
  const owner = world.sessions.get(cookie(visit, 'session') ?? '');
  const redirectUri = url.searchParams.get('redirect_uri') ?? '';
  const isOurs = [addresses.success, originOf(visit) + addresses.success].includes(redirectUri);
  if (!owner || !isOurs) return redirect(visit, addresses.signIn);
  const challenge = url.searchParams.get('code_challenge') ?? '';
  const code = newCode(world.lockCloud.codes, { owner, challenge });
  redirect(visit, `${addresses.success}?code=${code}`);
}

const show = (title: string) => (visit: Visit) => sendHtml(visit, page(title, ''));

export const lock: Record<string, (visit: Visit) => unknown> = {
  'GET /lock/identity/authorize': authorize,
  [`GET ${addresses.success}`]: show('You are signed in'),
  [`GET ${addresses.signIn}`]: show('Sign in'),
  'GET /lock/identity/Error': show('That did not work'),

  'POST /lock/identity/token': visit =>
    answer(visit, 'lock-token', async () =>
      exchange(visit, new URLSearchParams(await readText(visit))),
    ),

  'POST /lock/api/me/devices': visit =>
    answer(visit, 'lock-device', async () => {
      const { device_name: name, device_uid: uid, public_key: key } = await readRecord(visit);
      if (!name || name !== uid || !`${key}`.includes(`${name}`))
        throw new ClientBug('wrong public_key of the phone');
      return { id: newCode(visit.world.lockCloud.devices, ownerOf(visit)) };
    }),

  /**
   * Tells the simulated phone whether it may get the digital key. On a real phone, the lock SDK
   * loads the key itself.
   */
  'GET /lock/api/me/key': visit =>
    answer(visit, 'lock-key', () => {
      const device = visit.url.searchParams.get('device') ?? '';
      if (visit.world.lockCloud.devices.get(device) !== ownerOf(visit)) refuse('not your phone');
      return {};
    }),

  'POST /lock/api/pods/guests': visit =>
    answer(visit, 'lock-guest', async () => {
      const { first_name: firstName, last_name: lastName, alias } = await readRecord(visit);
      const booking = visit.world.state.bookings[String(alias)];
      if (!booking || ownerOf(visit) !== alias) throw new ClientBug('booking of another guest');
      const id = `key-guest-${booking.keyGuests.length + 1}`;
      const name = { firstName: String(firstName), middleName: null, lastName: String(lastName) };
      booking.keyGuests.push({ id, ...name });
    }),
};
