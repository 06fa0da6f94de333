import { setting } from '@/platform/build';

/**
 * Timeout of a request to the lock provider, in milliseconds. It is necessary because Android has
 * no timeout of its own.
 */
const REQUEST_TIMEOUT_MS = 20_000;

/**
 * Error for a token that the lock provider rejects, because the guest's sign-in there has expired.
 */
export class TokenRefused extends Error {}

interface Message {
  userToken?: string;
  body: object | URLSearchParams;
}

/** Sends a request to the lock provider's cloud. Throws if the response has an error status. */
async function post(url: string, { userToken, body }: Message) {
  const isForm = body instanceof URLSearchParams;
  const limit = new AbortController();
  const timer = setTimeout(() => limit.abort(), REQUEST_TIMEOUT_MS);
  try {
    const answer = await fetch(url, {
      method: 'POST',
      headers: {
        'content-type': isForm ? 'application/x-www-form-urlencoded' : 'application/json',
        ...(userToken ? { authorization: `Bearer ${userToken}` } : undefined),
      },
      body: isForm ? body.toString() : JSON.stringify(body),
      signal: limit.signal,
    });
    if ([401, 403].includes(answer.status)) throw new TokenRefused();
    if (!answer.ok) throw new Error(`HTTP status ${answer.status}`);
    const text = await answer.text();
    return { status: answer.status, data: text ? JSON.parse(text) : {} };
  } finally {
    clearTimeout(timer);
  }
}

/**
 * Registers this phone at the lock provider, and returns the id that the provider assigns to it.
 */
export async function registerDevice(userToken: string, deviceName: string, publicKey: string) {
  const device = { device_name: deviceName, device_uid: deviceName, public_key: publicKey };
  const { data } = await post(`${setting('SALTO_BASE_URL')}/me/devices`, {
    userToken,
    body: device,
  });
  return data.id as string | undefined;
}

/** A guest who accepts a shared key. `alias` is the reference of the shared booking. */
export interface NewGuest {
  firstName: string;
  lastName: string;
  userToken: string;
  alias: string;
}
export async function postGuest({ firstName, lastName, userToken, alias }: NewGuest) {
  const { status } = await post(`${setting('SALTO_BASE_URL')}/pods/guests`, {
    userToken,
    body: { first_name: firstName, last_name: lastName, alias },
  });
  return { success: status === 204 };
}

/** Requests a token from the lock provider. Fields without a value aren't sent. */
export async function requestToken(fields: Record<string, string | undefined>) {
  const form = new URLSearchParams();
  for (const [name, value] of Object.entries(fields)) if (value) form.set(name, value);
  const { status, data } = await post(`${setting('SALTO_IDENTITY_BASE_URL')}/token`, {
    body: form,
  });
  return { authenticationToken: data.access_token as string | undefined, status };
}
