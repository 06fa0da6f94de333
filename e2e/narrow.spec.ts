/*
 * Walks through the app in French at a width of 320 pixels and measures whether texts and buttons
 * stay within their space. One test goes from the tab bar to the map search and on to the heading
 * for booking a table. It compares positions on the screen, because text that is cut off still
 * counts as present in the page.
 */
import type { Locator } from '@playwright/test';
import { getToken, store, storeGuest } from './deviceStorage.ts';
import { guests } from './guestActions.ts';
import { expect, test } from './sandbox.ts';

test.use({ viewport: { width: 320, height: 568 }, locale: 'fr-FR' });

const sidesOf = async (element: Locator) => {
  // An element without a box gets `NaN`, which fails each comparison below, so a missing element
  // can't pass as one that fits.
  const { x, width } = (await element.boundingBox()) ?? { x: Number.NaN, width: 0 };
  return { left: x, right: x + width };
};

test('no long text or button is cut off on the narrowest phone', async ({ page, app, brand }) => {
  await storeGuest(page, brand, await getToken(page, guests.ida));
  await store(page, brand, { map_selected_map_type: 'interactive' });
  await page.goto(app);
  // Expects that the label of each tab fits into its tab. The Key tab isn't in the list, because it
  // has no label.
  for (const id of ['start-tab', 'park-tab', 'bookings-tab', 'profile-tab']) {
    const tab = page.getByTestId(id);
    const label = await sidesOf(tab.getByText(/\p{L}/u));
    const { left, right } = await sidesOf(tab);
    expect(label.left, id).toBeGreaterThanOrEqual(left);
    expect(label.right, id).toBeLessThanOrEqual(right);
  }

  // Grants the location permission, because the system's prompt for it would cover the map.
  await page.evaluate(() => window.device.set({ permissions: { location: 'granted' } }));
  await page.getByTestId('action-pad').getByTestId('map').click();
  await page.getByTestId('open-map-search').click({ timeout: 60_000 });
  await page.getByTestId('map-search-field').fill('piscine');
  const clear = page.getByTestId('map-search-close');
  // The right edge may lie at 308 at most, which leaves 12 pixels free. Polling gives the layout
  // time to settle.
  await expect.poll(async () => (await sidesOf(clear)).right).toBeLessThanOrEqual(320 - 12);
  await page.getByTestId('map-search-back').click();
  await page.evaluate(() => window.device.back());

  await page.getByTestId('food-and-drinks').first().click();
  await page.getByTestId('food-and-drinks-detail').first().click();
  await page.getByTestId('book-a-table').click();
  const title = page.getByRole('heading', { name: 'Réserver : Restaurant De Hoeve' });
  await expect(title).toBeVisible();
  // A range around the contents measures the words themselves, even where they stick out of the
  // heading.
  const cut = await title.evaluate(heading => {
    const words = document.createRange();
    words.selectNodeContents(heading);
    return words.getBoundingClientRect().width - heading.getBoundingClientRect().width;
  });
  // Allows for fractions of a pixel from rounding.
  expect(cut).toBeLessThan(0.05);
});
