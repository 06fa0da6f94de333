/*
 * Checks over HTTP how far a shared key reaches: the code of the key is exchanged for a token, and
 * that token may register a phone and a guest of the shared booking, but is refused for another
 * booking.
 */
import { buildSettings } from '../settings';
import { ask, call, post, signIn } from './testing';

const settings = buildSettings({});

const exchange = (fields: Record<string, string>) =>
  call('/lock/identity/token', { method: 'POST', body: new URLSearchParams(fields).toString() });

test('the token of a shared key gives access to the shared booking only', async () => {
  const { accessToken } = await signIn();
  const query = 'mutation { keyShareCode(reservationId: "41250001") { code } }';
  const { data } = await ask('reservation', query, {}, accessToken);
  const fields = { grant_type: 'access_code', access_code: data.keyShareCode.code };
  // The next exchange sends the same code, so this refusal must leave the code usable.
  expect((await exchange({ ...fields, client_id: 'guest-app' })).status).toBe(403);
  const answer = await exchange({ ...fields, client_id: settings.SALTO_GUEST_CLIENT_ID });
  const token = JSON.parse(answer.text).access_token;

  const device = { device_name: 'phone', device_uid: 'phone', public_key: 'key of phone' };
  const { json } = await post('/lock/api/me/devices', device, token);
  expect(json.id).toBeTruthy();
  const guest = { first_name: 'Ben', last_name: 'de Vries' };
  const register = (alias: string) =>
    call('/lock/api/pods/guests', {
      method: 'POST',
      headers: { authorization: `Bearer ${token}` },
      body: JSON.stringify({ ...guest, alias }),
    });
  // Both calls differ only in `alias`, so the 403 can only come from the booking reference.
  expect((await register('41250002')).status).toBe(403);
  expect((await register('41250001')).status).toBe(204);
});
