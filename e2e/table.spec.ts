import type { Page } from '@playwright/test';
import { getToken, store, storeGuest } from './deviceStorage.ts';
import {
  createGuestActions,
  guests,
  letFinnStay,
  prepareInstantTap,
  tapTwice,
} from './guestActions.ts';
import { expect, type Sandbox, test } from './sandbox.ts';

/**
 * Opens the form for reserving a table, as Anna at Tovema and as Finn at Orlimont. Finn's booking
 * is extended, because guests can't reserve a table on their last evening.
 */
async function openForm(page: Page, brand: string, sandbox: Sandbox) {
  await letFinnStay(sandbox);
  const guest = brand === 'tovema' ? guests.anna : guests.finn;
  await storeGuest(page, brand, await getToken(page, guest));
  await page.goto(`/${brand}`);
  await page.getByTestId('action-pad').getByTestId('food-and-drinks').click();
  await page.getByTestId('food-and-drinks-detail').click();
  await page.getByTestId('book-a-table').click();
}

const next = (page: Page) => page.getByTestId('next-button').click();

async function chooseTime(page: Page) {
  await page.getByTestId('date-selector-button').filter({ hasText: 'Tomorrow' }).click();
  await page.getByTestId('time-selector-button').first().click();
  await next(page);
}

async function answerAlert(page: Page, words: string, button: string) {
  const alert = page.getByRole('alertdialog');
  await expect(alert).toContainText(words);
  await alert.getByRole('button', { name: button, exact: true }).click();
}

test('a family reserves a table with a high chair and an allergy', {
  tag: ['@orlimont', '@tablet'],
}, async ({ page, brand, sandbox }) => {
  await openForm(page, brand, sandbox);
  const more = (what: string) => page.getByRole('button', { name: `${what} More` });
  await more('Children aged 0 to 3').click();
  await more('High chairs').click();
  await expect(more('High chairs')).toBeDisabled();
  for (let child = 1; child <= 2; child++) await more('Children aged 4 to 12').click();
  await next(page);
  await chooseTime(page);
  for (const food of ['Nuts', 'Lactose', 'Vegan']) {
    await page.getByRole('checkbox', { name: food }).click();
  }
  await page.getByTestId('diet-none').click();
  await page.getByTestId('diet-remarks').fill('A trace is fine');
  await next(page);

  for (const field of ['name', 'email']) {
    const input = page.getByTestId(`${field}-input`);
    const known = await input.inputValue();
    await input.fill('');
    await expect(page.getByTestId('next-button')).toBeDisabled();
    await input.fill(known);
    await expect(page.getByTestId('next-button')).toBeEnabled();
  }
  await page.getByTestId('phone-input').fill('06 1234 5678');
  await expect(page.getByTestId('next-button')).toBeDisabled();
  await page.getByTestId('phone-input').fill('612345678');
  await next(page);
  await next(page);
  await expect(page.getByText('Nuts, Lactose')).toBeVisible();
  await page.getByTestId('submit-button').click();
  await answerAlert(page, 'This phone number', 'OK');
  await page.getByTestId('previous-button').click();
  await page.getByTestId('previous-button').click();
  await page.getByTestId('phone-input').fill('0612345678');
  await next(page);
  await next(page);
  await page.getByTestId('submit-button').click();
  await expect(page.getByTestId('booking-confirmed')).toBeVisible();
  await page.getByTestId('close-confirmation').click();
  await expect(page.getByTestId('book-a-table')).toBeVisible();

  const sent = (await sandbox.log()).flatMap(({ operation, variables }) =>
    operation === 'blockTable' || operation === 'bookTable'
      ? [{ operation, ...(variables?.request as { device_id: string }) }]
      : [],
  );
  const [first, , second] = sent;
  expect(sent).toMatchObject([
    { operation: 'blockTable', guests: 5 },
    { operation: 'bookTable', device_id: first?.device_id },
    { operation: 'blockTable' },
    {
      operation: 'bookTable',
      device_id: second?.device_id,
      customer_phone: '0612345678',
      additional_data: { children_highchair: 1, children_children: [{ number: 1 }, { number: 2 }] },
    },
  ]);
  expect(second?.device_id).not.toBe(first?.device_id);

  // After a restart, the message centre must still contain the details of the reservation.
  await page.reload();
  await page.getByTestId('notifications').click();
  await page.getByTestId('notifications-item').first().click();
  await expect(page.getByText('5 people')).toBeVisible();
  await expect(page.getByText('Nuts & Lactose')).toBeVisible();
  await expect(page.getByText('A trace is fine')).toBeVisible();
});

test('the app doesn’t reserve a table twice when a response is missing', async ({
  page,
  brand,
  sandbox,
}) => {
  await openForm(page, brand, sandbox);
  await next(page);
  await chooseTime(page);
  for (let step = 0; step < 3; step++) await next(page);

  await page.route('**/*', async route => {
    if (!route.request().postData()?.includes('mutation bookTable')) return route.fallback();
    await route.fetch();
    await route.abort();
  });
  const submit = page.getByTestId('submit-button');
  await submit.click();
  await answerAlert(page, 'That may have worked', 'OK');
  await page.unrouteAll();
  await submit.click();
  await answerAlert(page, 'That may have worked', 'Try again');
  // The table is no longer free, most likely because the first attempt has succeeded. The app must
  // not say that the reservation has failed.
  await answerAlert(page, 'That may have worked', 'OK');
  const booked = (await sandbox.log()).filter(({ operation }) => operation === 'bookTable');
  expect(booked).toHaveLength(1);
});

test('a double tap moves the reservation form one step further and sends nothing', async ({
  page,
  brand,
  sandbox,
}) => {
  await openForm(page, brand, sandbox);
  await tapTwice(page, page.getByTestId('next-button'), 0.5);
  await chooseTime(page);
  for (let step = 0; step < 2; step++) await next(page);
  await expect(page.getByTestId('remarks-input')).toBeVisible();
  await tapTwice(page, page.getByTestId('next-button'), 0.5);
  await page.getByTestId('submit-button').click({ trial: true });
  const sent = (await sandbox.log()).map(({ operation }) => operation);
  expect(sent).not.toContain('blockTable');
});

test('the second tap of a double tap doesn’t close the confirmation', async ({
  page,
  brand,
  sandbox,
}) => {
  await page.clock.install();
  await openForm(page, brand, sandbox);
  await next(page);
  await chooseTime(page);
  for (let step = 0; step < 3; step++) await next(page);
  const tap = await prepareInstantTap(page, page.getByTestId('submit-button'));
  await tap();
  const confirmation = page.getByText('You’re all booked!');
  await expect(async () => {
    await page.clock.runFor(20);
    await expect(confirmation).toBeVisible({ timeout: 1 });
  }).toPass();
  await tap();
  await page.clock.runFor(2000);
  await expect(confirmation).toBeVisible();
});

test('the focused field stays visible above the buttons and the keyboard', async ({
  page,
  brand,
  sandbox,
}) => {
  // Uses a short screen, on which the form is already scrolled down when the keyboard opens.
  await page.setViewportSize({ width: 390, height: 568 });
  await openForm(page, brand, sandbox);
  await next(page);
  await chooseTime(page);
  /** Returns the distance between the field and the buttons below it, in points. */
  const room = async (field: string) => {
    const edges = await page.getByTestId(field).boundingBox();
    const buttons = await page.getByTestId('next-button').boundingBox();
    return edges && buttons ? buttons.y - edges.y - edges.height : 0;
  };
  await page.getByTestId('diet-remarks').focus();
  await page.evaluate(() => window.device.keyboard(280));
  await expect.poll(() => room('diet-remarks')).toBeGreaterThan(0);
  await next(page);
  await page.getByTestId('phone-input').focus();
  await expect.poll(() => room('phone-input')).toBeGreaterThan(0);
});

test('the reservation form uses the guest’s details and dates from the booking at this park', async ({
  page,
  brand,
  sandbox,
}) => {
  // Extends the guest's booking at Duinrand. The form must not offer the additional days, but only
  // the days of the booking at Heidehof (PKA).
  const departureDate = Math.floor(Date.now() / 1000) + 9 * 24 * 3600;
  await sandbox.state({ bookings: { '41250012': { departureDate } } });
  await storeGuest(page, brand, await getToken(page, guests.carla));
  await store(page, brand, { selectedPark: 'PKA' });
  await page.goto(`/${brand}`);
  await createGuestActions(page).openTab('park');
  await page.getByTestId('park-scroll').getByTestId('food-and-drinks').click();
  await page.getByTestId('food-and-drinks-detail').click();
  await page.getByTestId('book-a-table').click();
  await next(page);
  await expect(page.getByTestId('date-selector-button')).toHaveCount(3);
  await chooseTime(page);
  await next(page);
  await expect(page.getByTestId('phone-input')).toHaveValue(/\d/);
});

test('a large group has to call the restaurant', async ({ page, brand, sandbox }) => {
  await sandbox.state({ tables: { hoeve: { maxGuests: 3 } } });
  await openForm(page, brand, sandbox);
  await page.getByRole('button', { name: 'Adults More' }).click();
  await expect(page.getByText('For a group of 3 or more')).toContainText('+31 999 555 010');
  for (const name of ['More', 'Which day', 'What time', 'Next'])
    for (const button of await page.getByRole('button', { name }).all())
      await expect(button).toBeDisabled();
  await page.getByRole('button', { name: 'Adults Fewer' }).click();
  await next(page);
  await expect(page.getByTestId('date-selector-button').first()).toBeVisible();
});

test('a restaurant without a limit accepts groups of up to eight', async ({
  page,
  brand,
  sandbox,
}) => {
  await sandbox.state({ tables: { hoeve: { maxGuests: 0 }, moestuin: { maxGuests: null } } });
  await openForm(page, brand, sandbox);
  const more = (who: string) => page.getByRole('button', { name: `${who} More` });
  const [adults, small, big] = [more('Adults'), more('aged 0 to 3'), more('aged 4 to 12')];
  for (const button of [big, big, small, adults, adults, big, small]) await button.click();
  for (const button of [adults, small, big]) await expect(button).toBeDisabled();
  await expect(page.getByText('For a group of 9 or more')).toBeVisible();
  // On the first step of the form, Escape must close the form.
  await page.keyboard.press('Escape');
  await expect(adults).toBeHidden();
});
