/*
 * Tests what happens to a signed-in guest when the token runs out or is refused. Each test first
 * prepares the storage of the device, because the app reads it when it starts, and then loads the
 * app. Where a refusal is needed, the test queues it with `sandbox.next` before the action that
 * triggers the request. The log of the sandbox then shows how often the app sent a request and
 * with which token.
 */
import type { Page } from '@playwright/test';
import type { Token } from '../sandbox/signingIn.ts';
import { getToken, store, storeGuest } from './deviceStorage.ts';
import { createGuestActions, guests } from './guestActions.ts';
import { expect, test } from './sandbox.ts';

/**
 * Reads the token that the app has stored itself. Without an entry, `getItem` returns null, and
 * parsing the text "null" gives null, too.
 */
const readToken = (page: Page, brand: string): Promise<Token | null> =>
  page.evaluate(
    key => JSON.parse(localStorage.getItem(key) ?? 'null'),
    `com.example.${brand}/keychain/token`,
  );

/**
 * Passes only when a card shows the name of the park, so the bookings must really have loaded.
 */
async function seeBookings(page: Page) {
  await page.getByTestId('bookings-tab').click();
  await expect(page.getByTestId('booking-card').first()).toContainText('Heidehof');
}

test('an expired access token is refreshed once for all requests', async ({
  page,
  app,
  brand,
  sandbox,
}) => {
  const token = await getToken(page);
  // The expiry is in unix seconds, so the milliseconds are divided by 1000. The token has 200
  // seconds left, and the test still expects a renewal.
  await storeGuest(page, brand, { ...token, expiryDate: Math.floor(Date.now() / 1000) + 200 });
  // Remembers where the log ends before the app starts, so that earlier requests don't count
  // below. With an empty log, this is undefined.
  const start = (await sandbox.log()).at(-1)?.seq;
  await page.goto(app);
  await seeBookings(page);

  // Drops entries without a service, such as reported events.
  const requests = (await sandbox.log(start)).filter(({ service }) => service);
  const renewals = requests.filter(({ operation }) => operation === 'refreshToken');
  expect(renewals).toHaveLength(1);
  const renewed = await readToken(page, brand);
  expect(renewed?.accessToken).not.toBe(token.accessToken);
  expect(renewed?.uuid).toBe('u-anna');
  const own = requests.filter(({ operation }) => operation?.startsWith('reservation'));
  // The loop below would pass on an empty list, and a single request couldn't show that several
  // ones share a renewal.
  expect(own.length).toBeGreaterThan(1);
  for (const { authorization } of own) expect(authorization).toBe(`Bearer ${renewed?.accessToken}`);

  // The guest must still be signed in after a restart.
  await page.reload();
  await seeBookings(page);
});

test('a guest whose sign-in has expired signs in again, and the waiting requests continue', async ({
  page,
  app,
  brand,
  sandbox,
}) => {
  const token = await getToken(page);
  // One second after the start of 1970, so the token has long expired.
  await storeGuest(page, brand, { ...token, expiryDate: 1 });
  await sandbox.next({ operation: 'refreshToken', message: 'refused', errorCode: 4 });
  await page.goto(app);
  const title = page.getByRole('heading', { name: 'Log in again' });
  await expect(title).toBeVisible();
  const own = async () =>
    (await sandbox.log()).filter(({ operation }) => operation === 'reservations').length;
  // The request for the bookings must wait for the new sign-in instead of going out with the old
  // token.
  expect(await own()).toBe(0);

  // Closes the sign-in form, and signs in on the Bookings tab instead. The app must still continue
  // the waiting requests.
  const guest = createGuestActions(page);
  await page.evaluate(() => window.device.back());
  await guest.openTab('bookings');
  await page.getByRole('button', { name: 'Log in', exact: true }).click();
  await guest.fillIn(guests.anna);
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(title).toBeHidden();
  await seeBookings(page);
  // Exactly one request: the waiting one was neither lost nor sent twice.
  expect(await own()).toBe(1);
});

test('the form to sign in again keeps the text in the bottom sheet below it', async ({
  page,
  app,
  brand,
  sandbox,
}) => {
  await storeGuest(page, brand, await getToken(page));
  await page.goto(app);
  const guest = createGuestActions(page);
  await guest.openTab('profile');
  await page.getByText('Give feedback').click();
  const sheet = page.getByRole('dialog');
  await sheet.getByRole('radio', { name: 'Not good' }).click();
  await sheet.getByRole('textbox').fill('More owls, please');
  // Waits until the app has reported `user_authorized`. From then on, the app refetches the
  // bookings when the guest comes back to it.
  const reported = async () => (await sandbox.log()).map(({ name }) => name);
  await expect.poll(reported).toContain('user_authorized');
  // Both refusals must be in place before the guest comes back. The first one makes the app renew
  // the token, and the second one makes that fail, so the form to sign in appears.
  await sandbox.next({ operation: 'reservation', message: 'expired', errorCode: 4 });
  await sandbox.next({ operation: 'refreshToken', message: 'refused', errorCode: 4 });
  await guest.comeBack();
  await expect(page.getByRole('heading', { name: 'Log in again' })).toBeVisible();
  // The sheet is hidden, but must not lose its state: the text is checked again after the sign-in.
  await expect(sheet).toBeHidden();
  await page.getByTestId('password').fill(guests.anna.password);
  await page.getByTestId('login-button').click();
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(sheet.getByRole('textbox')).toHaveValue('More owls, please');
  await sheet.getByRole('button', { name: 'Send' }).click();
  await expect(page.getByText('Thank you for your feedback')).toBeVisible();
});

test('a guest from an earlier version signs in again and sees the bookings', async ({
  page,
  app,
  brand,
  sandbox,
}) => {
  // Stores the token as the bare text "u-anna" instead of the object that `storeGuest` gets in the
  // other tests.
  await store(page, brand, { launchedBefore: 'true', onboarded: 'true', token: 'u-anna' });
  await page.goto(app);
  await expect(page.getByText('Welcome back')).toBeVisible();
  // Waits until the app has requested the bookings three times, because it gives up after the third
  // attempt.
  const refused = async () =>
    (await sandbox.log()).filter(({ operation }) => operation === 'reservations').length;
  await expect.poll(refused).toBe(3);
  await createGuestActions(page).fillIn(guests.anna);
  await page.getByRole('button', { name: 'Continue' }).click();
  await seeBookings(page);
});
