import type { Page } from '@playwright/test';
import { getToken, storeGuest } from './deviceStorage.ts';
import { getOpenedUrl, guests } from './guestActions.ts';
import { expect, test } from './sandbox.ts';

const christmas = { christmas: true };
const banner = (page: Page) => page.getByTestId('wishing-tree-banner').first();

async function writeWish(page: Page, wish: string) {
  await banner(page).click();
  const picture = await page.locator('img[src*="wishingTree-detail"]').boundingBox();
  // The image must be about as wide as it is high, because a wide strip would cut off a part of the
  // tree.
  expect((picture?.width ?? 0) / (picture?.height ?? 1)).toBeLessThan(1.1);
  await page.getByTestId('make-a-wish').click();
  const sheet = page.getByRole('dialog', { name: 'Make a wish' });
  await expect(sheet.getByTestId('send-wish')).toBeDisabled();
  await sheet.getByTestId('wish').fill(wish);
  for (const consent of await sheet.getByRole('checkbox', { name: /terms|photos/ }).all()) {
    await consent.click();
  }
  return sheet;
}

test('a guest makes a wish and reads the reply after a restart', {
  tag: ['@orlimont', '@tablet'],
}, async ({ page, app, brand, sandbox }) => {
  const isOrlimont = brand === 'orlimont';
  const reference = isOrlimont ? '41250021' : '41250051';
  await sandbox.state({ parks: { ORX: { festivities: christmas } } });
  const who = isOrlimont ? guests.finn : guests.emma;
  await storeGuest(page, brand, await getToken(page, who));
  await page.goto(app);

  const sheet = await writeWish(page, 'Snow for everybody');
  if (!isOrlimont) {
    // A guest with companions must also select for whom the wish is.
    await expect(sheet.getByTestId('send-wish')).toBeDisabled();
    await sheet.getByRole('checkbox', { name: 'Lily Clarke' }).click();
  }
  await sheet.getByTestId('send-wish').click();
  await expect(page.getByRole('heading', { name: 'Thank you' })).toBeVisible();
  await page.getByTestId('close').last().click();
  await expect(banner(page)).toContainText('View your wish');

  await sandbox.state({
    wishes: { [reference]: { status: 4, last_staff_message: { body: 'Look outside!' } } },
  });
  const saved = () => page.evaluate(() => JSON.stringify(localStorage));
  await expect.poll(saved).toContain('Snow for everybody');
  // After a restart, the app compares the wish with the saved one. The staff's reply "Look
  // outside!" is new, so the app must open the screen with the reply by itself.
  await page.reload();
  await expect(page.getByTestId('wish-card')).toContainText('Look outside!');
});

test('the app doesn’t send a wish twice when a response is missing', async ({
  page,
  app,
  brand,
  sandbox,
}) => {
  await sandbox.state({ parks: { PKA: { festivities: christmas } } });
  await storeGuest(page, brand, await getToken(page, guests.bob));
  // The service stores the wish, but no response arrives.
  await page.route('**/graphql', async route => {
    const isWish = route.request().postData()?.includes('mutation postWish');
    if (!isWish) return route.fallback();
    await route.fetch();
    await route.abort();
  });
  await page.goto(app);
  const sheet = await writeWish(page, 'Good weather');
  await sheet.getByTestId('send-wish').click();
  await expect(page.getByRole('heading', { name: 'Thank you' })).toBeVisible();
  const wishes = (await sandbox.log()).filter(({ operation }) => operation === 'postWish');
  expect(wishes).toHaveLength(1);
  // The link must lead to the charity of this park.
  const donation = page.getByRole('button', { name: 'Donate' });
  expect(await getOpenedUrl(page, donation)).toMatch(/donate\/pka$/);
  // The back button must skip the form for a new wish, because a booking can have only one wish.
  await page.evaluate(() => window.device.back());
  await expect(banner(page)).toContainText('View your wish');
});

test('a rejected wish can be changed and sent again', async ({ page, app, brand, sandbox }) => {
  await sandbox.state({ parks: { PKA: { festivities: christmas } } });
  await storeGuest(page, brand, await getToken(page, guests.bob));
  await page.goto(app);
  const sheet = await writeWish(page, 'Good weather');
  await sandbox.next({ operation: 'postWish', data: { success: false } });
  await sheet.getByTestId('send-wish').click();
  await page.getByRole('alertdialog').getByText('OK').click();
  await expect(sheet.getByTestId('send-wish')).toBeDisabled();
  await expect(sheet).toContainText('Change something in your wish');
  await sheet.getByTestId('wish').fill('Good weather, please');
  await sheet.getByTestId('send-wish').click();
  await expect(page.getByRole('heading', { name: 'Thank you' })).toBeVisible();
});
