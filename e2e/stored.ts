import type { Page } from '@playwright/test';
import { buildSettings } from '../settings.ts';
import { guests } from './guest.ts';

const settings = buildSettings({});

export interface Token {
  uuid: string;
  accessToken: string;
  refreshToken: string;
  /** Unix seconds. */
  expiryDate: number;
}

/** Signs in as the app does, but without its screens. */
export async function getToken(page: Page, { email, password } = guests.anna): Promise<Token> {
  const { request } = page.context();
  const post = async (url: string, data: object) => (await request.post(url, { data })).json();
  const origin = process.env.APP_ADDRESS ?? '';
  const query = new URLSearchParams({
    client_id: settings.SAP_CDC_CLIENT_ID,
    redirect_uri: origin + settings.SAP_CDC_REDIRECT_URI,
    response_type: settings.SAP_CDC_RESPONSE_TYPE,
    scope: 'openid email profile',
  });
  const address = `${settings.SAP_CDC_BASE_URL}/${settings.SAP_CDC_API_KEY}/authorize?${query}`;
  const [, form] = /fetch\('([^']+)'/.exec(await (await request.get(address)).text()) ?? [];
  const { redirect } = await post(`${form}?${query}`, { username: email, password });
  const { data } = await post(settings.IDENTITY_API_URL, {
    query: `query ($code: String!, $url: String!) {
      userToken(authCode: $code, redirectUrl: $url) { uuid expiryDate accessToken refreshToken }
    }`,
    variables: {
      code: new URL(redirect, origin).searchParams.get('code'),
      url: origin + settings.SAP_CDC_REDIRECT_URI,
    },
  });
  return data.userToken;
}

/** What lies on the device before the app starts. A later start finds what the app has made of it. */
export async function store(page: Page, brand: string, entries: Record<string, string>) {
  await page.goto('/sandbox/config');
  await page.evaluate(
    ([prefix, values]) => {
      for (const [key, value] of Object.entries(values)) localStorage.setItem(prefix + key, value);
    },
    [`com.example.${brand}/`, entries] as const,
  );
}

/** A guest who has used the app before, and is signed in. */
export const storeGuest = (page: Page, brand: string, token: Token) =>
  store(page, brand, {
    launchedBefore: 'true',
    onboarded: 'true',
    'keychain/token': JSON.stringify(token),
  });
