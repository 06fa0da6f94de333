import type { Page } from '@playwright/test';
import { getToken, store, storeGuest } from './deviceStorage.ts';
import { createGuestActions, getOpenedUrl, guests } from './guestActions.ts';
import { expect, test } from './sandbox.ts';

const blocked = (page: Page) => page.getByText('Oops,');
const deprecated = (page: Page) => page.getByText('it’s time to update the app');
const entries = { launchedBefore: 'true', onboarded: 'true', selectedPark: 'PKA' };

test('the app is blocked while the parks can’t be loaded, and continues afterwards', {
  tag: ['@orlimont', '@tablet'],
}, async ({ page, app, brand, sandbox }) => {
  await page.clock.install();
  await storeGuest(page, brand, await getToken(page, guests[brand === 'tovema' ? 'anna' : 'finn']));
  await store(page, brand, entries);
  await sandbox.next({ operation: 'parks', times: 99, status: 500 });
  await page.goto(app);
  await expect(page.getByTestId('profile-tab')).toBeVisible();
  /**
   * Waits until the app is blocked, or until it is no longer blocked. Advances the clock by eight
   * seconds at a time, because this is the app's interval for loading the parks again.
   */
  const wait = (isBlocked: boolean) =>
    expect(async () => {
      await page.clock.fastForward(8000);
      await expect(blocked(page)).toBeVisible({ visible: isBlocked, timeout: 500 });
    }).toPass();
  await wait(true);
  const reception = page.getByRole('button', { name: 'Call reception' });
  expect(await getOpenedUrl(page, reception)).toMatch(/^tel:\+\d+$/);
  // The guest must be able to open the digital key while the app is blocked.
  await page.getByRole('button', { name: 'You can still use your digital key.' }).click();
  await expect(page.getByRole('status')).toBeVisible();
  await page.evaluate(() => window.device.back());
  const events = async () =>
    (await sandbox.log()).filter(({ event }) => event === 'analytics').map(({ name }) => name);
  await expect.poll(events).toContain('app_blocked');

  await sandbox.reset();
  await wait(false);
  await expect(page.getByTestId('profile-tab')).toBeVisible();
});

test('an outdated version is blocked, even when there are other problems', async ({
  page,
  app,
  brand,
  sandbox,
}) => {
  const account = { vToken: 'v-1', email: 'eva@example.org', password: 'welcome' };
  await store(page, brand, {
    ...entries,
    'keychain/pending_account_verification': JSON.stringify(account),
  });
  await sandbox.state({ config: { minimum_supported_build_version: 101 } });
  await sandbox.next({ operation: 'parks', times: 9, data: [] });
  await page.goto(app);
  await expect(deprecated(page)).toBeVisible();
  // This guest also has to activate a new account. The bottom sheet for the activation must not
  // cover the screen that asks for an update.
  const toStore = page.getByRole('button', { name: 'Open the App Store' });
  expect(await getOpenedUrl(page, toStore)).toContain('//apps.apple.com/');
  await page.evaluate(() => window.device.back());
  await expect(deprecated(page)).toBeVisible();
  await expect(blocked(page)).toBeHidden();
});

test('a version that is too old for signing in still shows the park', async ({
  page,
  app,
  brand,
  sandbox,
}) => {
  await store(page, brand, entries);
  await sandbox.state({
    config: {
      minimum_supported_build_version_login_create_account: 101,
      store_version: '9.0.0',
    },
  });
  // Waits for the remote configuration, because it contains the minimum version. It loads a moment
  // after the first screen.
  const values = page.waitForResponse(/sandbox\/config/);
  await page.goto(app);
  await createGuestActions(page).openTab('profile');
  await (await values).finished();
  await page.getByTestId('profile-scroll').getByTestId('login').click();
  await expect(deprecated(page)).toBeVisible();
  await page.getByTestId('close-popup').click();
  const update = page.getByTestId('version-number').getByRole('link');
  expect(await getOpenedUrl(page, update)).toContain('//apps.apple.com/');
  await createGuestActions(page).openTab('park');
  await expect(page.getByTestId('parkmap')).toBeVisible();
});
