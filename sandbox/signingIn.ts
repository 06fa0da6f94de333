import { buildSettings } from '../settings.ts';

const settings = buildSettings({});

/** Loads a page, or posts `record` to it. Returns the response as text. */
type Send = (address: string, record?: object) => Promise<string>;

interface Credentials {
  username: string;
  password: string;
}

export interface Token {
  uuid: string;
  accessToken: string;
  refreshToken: string;
  /** Expiry time, in unix seconds. */
  expiryDate: number;
}

/** Returns the URL of the sign-in page, as the app opens it. */
export const authorizeAddress = (origin: string) =>
  `${settings.SAP_CDC_BASE_URL}/${settings.SAP_CDC_API_KEY}/authorize?client_id=${settings.SAP_CDC_CLIENT_ID}` +
  `&redirect_uri=${origin}${settings.SAP_CDC_REDIRECT_URI}` +
  `&response_type=${settings.SAP_CDC_RESPONSE_TYPE}&scope=${settings.SAP_CDC_SCOPE}`;

export const queryOf = (address: string) => address.slice(address.indexOf('?'));

/**
 * Signs in as the sign-in page does: finds the URL in the script of the page, and posts the
 * credentials to it.
 */
export async function submitForm(send: Send, origin: string, credentials: Credentials) {
  const address = authorizeAddress(origin);
  const [, form] = /fetch\('([^']+)'/.exec(await send(address)) ?? [];
  return JSON.parse(await send(form + queryOf(address), credentials));
}

const query = `query ($code: String!, $url: String!) {
  userToken(authCode: $code, redirectUrl: $url) { uuid expiryDate accessToken refreshToken }
}`;

export async function getToken(send: Send, origin: string, who: Credentials): Promise<Token> {
  const { redirect } = await submitForm(send, origin, who);
  const code = new URL(redirect, origin).searchParams.get('code');
  const variables = { code, url: origin + settings.SAP_CDC_REDIRECT_URI };
  return JSON.parse(await send(settings.IDENTITY_API_URL, { query, variables })).data.userToken;
}
