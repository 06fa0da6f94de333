/*
 * Follows the keyboard focus through the app in a browser, for a guest who is already signed in.
 * Both tests begin with `start`, which stores the guest before it loads the page, and then waits
 * for the first screen.
 */
import type { Page } from '@playwright/test';
import { getToken, storeGuest } from './deviceStorage.ts';
import { guests } from './guestActions.ts';
import { expect, test } from './sandbox.ts';

async function start(page: Page, brand: string) {
  await storeGuest(page, brand, await getToken(page, guests.anna));
  await page.goto(`/${brand}`);
  await expect(page.getByTestId('park')).toBeVisible();
}

test('a screen or popup gets the keyboard focus when it opens, and Escape closes one at a time', async ({
  page,
  brand,
}) => {
  await start(page, brand);
  await page.getByTestId('park').click();
  await page.getByText('Rowing boats').click();
  await page.getByRole('button', { name: 'Book', exact: true }).click();
  const next = page.getByTestId('next-button');
  await next.click();
  const title = page.getByRole('heading', { name: 'When' });
  await expect(title).toBeFocused();

  const wheel = page.getByRole('slider', { name: 'Month' });
  await page.getByTestId('other-date').click();
  await expect(wheel).toBeVisible();
  // Presses Escape until the popup closes, because it ignores keys while it fades in.
  await expect(async () => {
    await page.keyboard.press('Escape');
    await expect(wheel).toBeHidden({ timeout: 2000 });
  }).toPass();
  // The repeated presses must have closed only the popup, and not the screen below it.
  await expect(title).toBeVisible();

  await page.getByTestId('date-selector-button').last().click();
  await page
    .getByRole('radiogroup', { name: 'Time' })
    .getByTestId('time-selector-button')
    .last()
    .click();
  await next.click();
  // Here, Escape is pressed while a text field has the focus. It must close only the top screen,
  // so that the heading below gets the focus back.
  await page.getByTestId('phone-input').press('Escape');
  await expect(title).toBeFocused();
});

test('the keyboard focus on the Start tab never moves below the tab bar', async ({
  page,
  brand,
}) => {
  await start(page, brand);
  // Waits until all rows are loaded. With fewer rows, 14 presses of the Tab key would move the
  // focus out of the page.
  await page.getByTestId('polaroid-item').first().waitFor();
  const bar = await page.getByTestId('start-tab').boundingBox();
  for (let press = 0; press < 14; press++) {
    await page.keyboard.press('Tab');
    // Runs in the browser, so the top of the tab bar has to be passed in. Without a bar, it would
    // be 0, and a visible row would fail the test.
    const isHidden = await page.evaluate(top => {
      const focused = document.activeElement;
      const isTab = focused?.closest('[data-testid$=-tab]');
      // The body is the active element when nothing has the focus.
      if (focused === document.body) return false;
      // With the bar's top at 700, a row that ends at 720 counts as hidden. The tabs themselves
      // are exempt.
      return !isTab && (focused?.getBoundingClientRect().bottom ?? 0) > top;
    }, bar?.y ?? 0);
    expect(isHidden).toBe(false);
  }
});
