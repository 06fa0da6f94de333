import type { Page } from '@playwright/test';
import { getToken, store, storeGuest } from './deviceStorage.ts';
import { createGuestActions, getOpenedUrl, guests, swipeBy, tapTwice } from './guestActions.ts';
import { dropFirstResponse, expect, test } from './sandbox.ts';

/**
 * Opens the screen of a booking whose card contains the text `card`. The guest has selected another
 * park before, which the app must ignore here.
 */
async function openBooking(page: Page, brand: string, guest: typeof guests.anna, card: string) {
  await storeGuest(page, brand, await getToken(page, guest));
  await store(page, brand, { selectedPark: 'PKB' });
  await page.goto(`/${brand}`);
  // Waits for the Key tab, because it appears a moment later than the other tabs and moves them.
  await expect(page.getByTestId('key-tab')).toBeVisible();
  await createGuestActions(page).openTab('bookings');
  await page.getByTestId('booking-card').filter({ hasText: card }).first().click();
}

test('a guest completes the details of the travel party', async ({ page, brand, sandbox }) => {
  // Gives the lead guest and the booker different relation numbers, because bookers can't change
  // their own details in the app. Anna can then change the details of the lead guest.
  await sandbox.state({ bookings: { 41250001: { mainTenant: { relationNumber: 'R-anna' } } } });
  await openBooking(page, brand, guests.anna, 'Heidehof');
  await page.getByTestId('travel-company').click();
  const cas = page.getByTestId('travel-company-companion').filter({ hasText: 'Cas de Vries' });
  await cas.click();

  const save = page.getByTestId('save-companion');
  await expect(save).toBeEnabled();
  await page.getByTestId('phone').fill('none');
  await expect(save).toBeDisabled();
  await page.evaluate(() => window.device.back());
  await page.getByRole('alertdialog').getByRole('button', { name: 'No' }).click();
  await page.getByTestId('phone').fill('');

  // Selects the family's address and then enters a new one for Cas, which must replace the
  // selection.
  await page.getByRole('radio', { name: 'Lindelaan 14' }).click();
  await page.getByText('Enter another address').click();
  for (const [field, text] of [
    ['postalCode', '6811 DM'],
    ['houseNumber', '2'],
    ['houseNumberExtension', 'bis'],
    ['streetName', 'Kerkstraat'],
    ['city', 'Arnhem'],
  ] as const) {
    await page.getByTestId(field).fill(text);
  }
  await page.getByLabel('Country').selectOption('Belgium');
  await page.getByTestId('add-address').click();
  await expect(page.getByRole('radio', { name: 'Kerkstraat 2 bis' })).toBeChecked();
  await page.getByText('Change address').click();
  await expect(page.getByLabel('Country').locator('option:checked')).toHaveText('Belgium');
  await page.getByTestId('add-address').click();

  // The first attempt to save the companion fails. The form must keep its values.
  await sandbox.next({ operation: 'updateTravelCompanion', data: { success: false } });
  await save.click();
  await page.getByRole('alertdialog').getByRole('button').click();
  // The second attempt to save never reaches the service. The app must not treat the changes as
  // saved.
  await dropFirstResponse(page, 'updateTravelCompanion', false);
  await save.click();
  await page.getByRole('alertdialog').getByRole('button').click();
  await expect(page.getByRole('radio', { name: 'Kerkstraat 2' })).toBeChecked();
  await expect(save).toBeEnabled();

  // The third attempt to save succeeds, but no response arrives. The app refetches the booking and
  // finds out that the changes were saved.
  const before = (await sandbox.log()).length;
  await dropFirstResponse(page, 'updateTravelCompanion');
  await save.click();
  await expect(cas).toBeVisible();
  const log = (await sandbox.log())
    .slice(before)
    .filter(({ service }) => service === 'reservation');
  // The app first refetches the booking, because the previous attempt to save failed. Then it sends
  // the mutation. No response arrives, so the app refetches the booking again.
  expect(log.slice(0, 3).map(({ operation }) => operation)).toEqual([
    'reservation',
    'updateTravelCompanion',
    'reservation',
  ]);
  expect(log[1]?.variables).toMatchObject({
    variables: {
      guest: {
        sequenceNumber: 3,
        address: {
          street: 'Kerkstraat',
          houseNumberString: '2',
          houseNumberExtension: 'bis',
          countryCode: 'BE',
        },
      },
    },
  });

  // Closing the form while it is being saved must not open the alert about unsaved changes.
  await cas.click();
  await page.getByTestId('first-name').fill('Casimir');
  await page.getByRole('radio', { name: 'Lindelaan 14' }).click();
  const left = Promise.withResolvers<void>();
  await page.route(/graphql/, async route => {
    if (route.request().postData()?.includes('updateTravelCompanion(')) await left.promise;
    await route.fallback();
  });
  await save.click();
  await page.getByTestId('close').last().click();
  await expect(save).toBeHidden();
  left.resolve();
  await expect(page.getByText('Casimir de Vries')).toBeVisible();

  await page.getByTestId('travel-company-main-tenant').click();
  await page.getByTestId('first-name').fill('Annabel');
  await save.click();
  await expect(page.getByText('Annabel de Vries')).toBeVisible();
  const saved = (await sandbox.log()).filter(each => each.operation === 'updateTravelCompanion');
  expect(saved.slice(-2).map(({ variables }) => variables)).toMatchObject([
    { variables: { guest: { sequenceNumber: 3, address: { street: 'Lindelaan' } } } },
    { variables: { guest: { sequenceNumber: 1, emailAddress: guests.anna.email } } },
  ]);
});

test('a guest fills in an empty slot of the travel party', async ({ page, brand, sandbox }) => {
  await sandbox.state({ bookings: { 41250001: { totalGuests: 4 } } });
  await openBooking(page, brand, guests.anna, 'Heidehof');
  await page.getByTestId('travel-company').click();
  await page.getByText('Companion 3').click();
  await page.getByTestId('first-name').fill('Daan');
  await page.getByTestId('last-name').fill('Bakker');
  await page.getByTestId('birth-date').click();
  await page.getByRole('button', { name: 'Choose', exact: true }).click();
  await page.getByTestId('save-companion').click();
  await expect(page.getByText('Daan Bakker')).toBeVisible();
});

test('the booking’s screen opens the accommodation and the extras', {
  tag: ['@orlimont', '@tablet'],
}, async ({ page, brand }) => {
  const [guest, park] =
    brand === 'tovema'
      ? ([guests.anna, 'Heidehof'] as const)
      : ([guests.finn, 'Orlimont Resort'] as const);
  await openBooking(page, brand, guest, park);
  await page.getByTestId('accommodation').click();
  await page.getByTestId('accommodation-picture').nth(1).click();
  const picture = page.getByTestId('gallery-picture');
  await expect(picture.nth(1)).toBeInViewport({ ratio: 0.9 });
  // Zooms in and out again with two double taps. Afterwards, a swipe must show the next image.
  for (let time = 0; time < 2; time++) {
    await tapTwice(page, picture.nth(1), 0.5);
    await page.waitForTimeout(600);
  }
  const width = page.viewportSize()?.width ?? 0;
  await swipeBy(page, { x: 0.9 * width, y: 500 }, [-0.8 * width, -90]);
  await expect(picture.nth(2)).toBeInViewport({ ratio: 0.9 });

  // Rotates the device while an image is zoomed in. Afterwards, scrolling by the width of the
  // screen must show the previous image.
  await tapTwice(page, picture.nth(2), 0.5);
  await page.waitForTimeout(600);
  const size = page.viewportSize() ?? { width: 0, height: 0 };
  await page.setViewportSize({ width: size.height, height: size.width });
  await expect(picture.nth(2)).toBeInViewport({ ratio: 0.9 });
  await page.mouse.move(0.5 * size.height, 0.5 * size.width);
  await page.mouse.wheel(-size.height, 0);
  await expect(picture.nth(1)).toBeInViewport({ ratio: 0.9 });
  await page.setViewportSize(size);
  await page.evaluate(() => window.device.back());
  await page.getByTestId('features').click();
  await expect(page.getByText('• ').first()).toBeVisible();
  await page.getByTestId('close').filter({ visible: true }).last().click();

  // Looks for the button only on the screen of the booking, because the Start tab has the same
  // button.
  await page.getByTestId('booking-scroll-container').getByTestId('show-all-extras').click();
  // During the stay, the button for more extras opens Tovema's website. In Orlimont's app, it calls
  // the reception.
  expect(await getOpenedUrl(page, page.getByTestId('add-extras'))).toMatch(
    brand === 'tovema' ? /\/my-stay\/41250001$/ : /^tel:\+?\d+$/,
  );
  if (brand !== 'tovema') return;
  await page.getByText('Breakfast at your door').filter({ visible: true }).last().click();
  await expect(page.getByRole('link', { name: 'Not paid yet' })).toBeEnabled();
});
