import type { Page } from '@playwright/test';
import { getToken, storeGuest } from './deviceStorage.ts';
import { createGuestActions, guests } from './guestActions.ts';
import { expect, test } from './sandbox.ts';

/**
 * Opens the screen of the birthday celebration from the debug menu, because the guests of these
 * tests don't have their birthday today.
 */
async function openCelebration(page: Page, app: string) {
  await page.goto(app);
  await createGuestActions(page).openHiddenPages();
  await page.getByText('Open birthday celebration page').click();
  await expect(page.getByRole('heading', { name: 'Happy birthday!' })).toBeVisible();
}

test('the candles go out when the guest blows into the microphone @orlimont @tablet', async ({
  page,
  app,
  brand,
  sandbox,
}) => {
  await storeGuest(
    page,
    brand,
    await getToken(page, guests[brand === 'orlimont' ? 'finn' : 'anna']),
  );
  await openCelebration(page, app);
  await page.getByRole('button', { name: 'Blow out the candles' }).click();
  await page.getByRole('button', { name: 'Turn on microphone' }).click();
  await page.getByRole('button', { name: 'Allow', exact: true }).click();
  await expect(page.getByText('Blow into the microphone')).toBeVisible();
  // Waits until the app uses the microphone, because `device.blow` exists only then.
  await page.waitForFunction(() => 'blow' in window.device);
  await page.evaluate(() => window.device.blow(10_000));
  const streamers = page.getByRole('button', { name: 'Hang up the streamers' });
  await streamers.waitFor();
  await expect(page.locator('img[src*="mascot"]')).toHaveCount(brand === 'tovema' ? 1 : 0);
  await streamers.click();
  await expect(page.getByTestId('version-number')).toBeVisible();

  const reported = (await sandbox.log()).filter(({ name }) => name?.startsWith('birthday'));
  expect(reported.map(({ name, params }) => [name, params?.step])).toEqual([
    ['birthday_current_step', 3],
    ['birthday_current_step', 4],
    ['birthday_current_step', 5],
    ['birthday_flow_complete', undefined],
  ]);
});

test('the candles go out after quick taps when the microphone isn’t used', async ({
  page,
  app,
  brand,
}) => {
  await storeGuest(page, brand, await getToken(page));
  await openCelebration(page, app);
  await page.getByRole('button', { name: 'Blow out the candles' }).click();
  await page.getByText('Continue without microphone').click();
  const cake = page.getByRole('button', { name: 'Tap the cake' });
  await expect(cake).toBeVisible();
  // Sends ten taps at the same time. On a busy computer, single taps could be so far apart that the
  // progress bar empties between them, and the candles don't go out.
  const tap = () => page.touchscreen.tap(195, 300);
  while (await cake.isEnabled()) await Promise.all(Array.from({ length: 10 }, tap));
  await expect(page.getByText('The candles are out!')).toBeVisible();
  await page.getByTestId('close').last().click();
  await expect(page.getByTestId('version-number')).toBeVisible();
});
