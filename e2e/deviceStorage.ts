import type { Page } from '@playwright/test';
import { type Token, getToken as tokenOf } from '../sandbox/signingIn.ts';
import { guests } from './guestActions.ts';

/**
 * Signs a guest in by sending requests to the sandbox, without using the app. Returns the guest's
 * token.
 */
export function getToken(page: Page, { email, password } = guests.anna) {
  const { request } = page.context();
  const send = async (address: string, data?: object) =>
    (await (data ? request.post(address, { data }) : request.get(address))).text();
  return tokenOf(send, process.env.APP_ADDRESS ?? '', { username: email, password });
}

/**
 * Writes entries into the storage of the simulated phone. Call this function before the app starts.
 */
export async function store(page: Page, brand: string, entries: Record<string, string>) {
  await page.goto('/sandbox/config');
  await page.evaluate(
    ([prefix, values]) => {
      for (const [key, value] of Object.entries(values)) localStorage.setItem(prefix + key, value);
    },
    [`com.example.${brand}/`, entries] as const,
  );
}

/**
 * Stores the token of a guest. The app then starts with this guest signed in, and skips the
 * introduction.
 */
export const storeGuest = (page: Page, brand: string, token: Token) =>
  store(page, brand, {
    launchedBefore: 'true',
    onboarded: 'true',
    'keychain/token': JSON.stringify(token),
  });
