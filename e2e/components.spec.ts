import { getToken, store, storeGuest } from './deviceStorage.ts';
import {
  createGuestActions,
  prepareInstantTap,
  tapTwice,
  waitUntilTappable,
} from './guestActions.ts';
import { expect, test } from './sandbox.ts';

test('opening the date wheel doesn’t change the date', async ({ page, app }) => {
  test.slow();
  const today = new Intl.DateTimeFormat('nl-NL', {
    day: '2-digit',
    month: '2-digit',
    year: 'numeric',
    timeZone: 'Europe/Amsterdam',
  }).format();
  await page.goto(`${app}?gallery=forms`);
  await expect(page.getByRole('button', { name: /^Departure/ })).toBeVisible();
  // Simulates a slow processor. On it, the columns of the date wheel scroll to their positions one
  // after the other, which must not change the date.
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: 8 });

  await page.getByRole('button', { name: /^Departure/ }).click();
  const window = page.getByRole('dialog', { name: 'Departure' });
  const columns = window.getByRole('slider');
  await expect(columns).toHaveCount(3);
  /** Returns how far each column is scrolled away from its selected value, in points. */
  const rest = () =>
    columns.evaluateAll(all =>
      all.map(column => column.scrollTop - 40 * Number(column.getAttribute('aria-valuenow'))),
    );
  await expect.poll(rest).toEqual([0, 0, 0]);
  await window.getByRole('button').last().click();
  await expect(page.getByRole('button', { name: /^Departure/ })).toHaveAccessibleName(
    `Departure, ${today.replaceAll('/', '-')}`,
  );
});

test('the second tap of a double tap doesn’t press anything on the new screen', async ({
  page,
  app,
  brand,
}) => {
  await storeGuest(page, brand, await getToken(page));
  await page.clock.install();
  await page.goto(app);
  await createGuestActions(page).openTab('park');
  const tap = await prepareInstantTap(page, page.getByTestId('facilities'));
  await tap();
  await page.clock.runFor(200);
  const boats = page.getByText('Rowing boats');
  await expect(boats).toBeVisible();
  await tap();
  await page.clock.runFor(1000);
  const hours = page.getByText('Opening hours');
  await expect(hours).toBeHidden();
  await tap();
  await page.clock.resume();
  await expect(hours).toBeVisible();
});

test('a new screen accepts taps immediately, except at the position of the last tap', async ({
  page,
  app,
  brand,
}) => {
  await store(page, brand, { launchedBefore: 'true', onboarded: 'true' });
  await page.clock.install();
  await page.goto(app);
  await createGuestActions(page).openTab('bookings');
  const logIn = page.getByRole('button', { name: 'Log in', exact: true });
  await logIn.click({ trial: true });
  await page.clock.pauseAt(Date.now() + 60_000);
  await logIn.tap();
  await page.clock.runFor(300);
  const email = page.getByTestId('email');
  const { x, y } = (await email.boundingBox()) ?? { x: 0, y: 0 };
  await page.touchscreen.tap(x + 20, y + 20);
  await expect(email).toBeFocused();
});

test('a double tap on the close button closes only one screen', async ({ page, app, brand }) => {
  await storeGuest(page, brand, await getToken(page));
  await page.goto(app);
  await createGuestActions(page).openTab('bookings');
  await page.getByTestId('booking-card').click();
  await page.getByText('Travel party').first().click();
  const company = page.getByText('Your companions');
  await expect(company).toBeVisible();
  const { x, y } = (await page.getByTestId('close').last().boundingBox()) ?? { x: 0, y: 0 };
  await waitUntilTappable(page);
  await page.mouse.dblclick(x + 20, y + 20);
  await expect(company).toBeHidden();
  await expect(page.getByTestId('booking-scroll-container')).toBeVisible();
});

test('links, rows and popups work with the keyboard', async ({ page, app }) => {
  await page.goto(`${app}?gallery=text`);
  const told = new Promise<string>(resolve =>
    page.once('dialog', dialog => dialog.dismiss().then(() => resolve(dialog.message()))),
  );
  await page.getByRole('link', { name: 'Why do we ask?' }).press('Enter');
  expect(await told).not.toBe('');

  await page.goto(`${app}?gallery=lists`);
  const opened = page.waitForEvent('popup');
  await page.getByRole('link', { name: 'Terms and conditions' }).press('Enter');
  await (await opened).close();

  await page.goto(`${app}?gallery=popups`);
  await page.getByRole('button', { name: 'Field' }).press('Enter');
  const popup = page.getByRole('dialog', { name: 'Which house do you stay in?' });
  const send = popup.getByRole('button', { name: 'Send' });
  // Presses the button until it reacts, because the popup may still be opening.
  await expect(async () => {
    await send.press('Enter');
    await expect(send).toHaveAttribute('aria-busy', 'true', { timeout: 500 });
  }).toPass();
});

test('the second tap of a double tap neither closes a new bottom sheet nor presses a tab', async ({
  page,
  app,
  brand,
}) => {
  await store(page, brand, { launchedBefore: 'true', onboarded: 'true' });
  await page.goto(app);
  await createGuestActions(page).openTab('profile');
  const sheet = page.getByRole('dialog');
  await page.getByTestId('feedback').click();
  // The first tap closes the bottom sheet. The second one lands on the tab bar behind it, and must
  // not open another tab.
  await tapTwice(page, sheet.getByRole('button', { name: 'Cancel' }), 0.5);
  await expect(sheet).toBeHidden();
  await expect(page.getByTestId('profile-tab')).toHaveAttribute('aria-current', 'page');
  await tapTwice(page, page.getByTestId('feedback'), 0.5);
  await expect(sheet).toBeVisible();
  // Waits for 1000 ms. If the second tap has closed the bottom sheet, it will have disappeared by
  // then.
  await page.waitForTimeout(1000);
  await sheet.getByText('Good', { exact: true }).click();
  await sheet.getByRole('button', { name: 'Send' }).click();
  const close = page.getByRole('button', { name: 'Close' });
  await expect(sheet).toBeHidden();
  await tapTwice(page, close, 0.2);
  await expect(close).toBeHidden();
  await expect(page.getByTestId('profile-tab')).toHaveAttribute('aria-current', 'page');
});
