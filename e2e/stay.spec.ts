import type { Page } from '@playwright/test';
import { at } from '../sandbox/samples/dates.ts';
import { getToken, store, storeGuest } from './deviceStorage.ts';
import { createGuestActions, getOpenedUrl, guests } from './guestActions.ts';
import { dropFirstResponse, expect, type LogEntry, test } from './sandbox.ts';

type Guest = Parameters<typeof getToken>[1];

async function start(page: Page, brand: string, guest: Guest, stored: Record<string, string> = {}) {
  await storeGuest(page, brand, await getToken(page, guest));
  await store(page, brand, stored);
  await page.goto(`/${brand}`);
  return {
    banner: page.getByTestId('launcher-banner'),
    sheet: page.getByRole('dialog'),
    press: (name: string) => page.getByRole('button', { name, exact: true }).click(),
  };
}

const eventsOf = (log: LogEntry[], start: string) =>
  log
    .filter(({ event, name }) => event === 'analytics' && name?.startsWith(start))
    .map(({ name, params }) => [name, params?.reason].filter(Boolean).join(': '));

test('the banner leads through the tasks before the arrival', { tag: '@tablet' }, async ({
  page,
  brand,
  sandbox,
}) => {
  const { banner, sheet } = await start(page, brand, guests.anna);
  await expect(banner).toContainText('4 steps to go');
  await banner.click();

  await page.getByTestId('ice').click();
  const save = sheet.getByRole('button', { name: 'Save', exact: true });
  await sheet.getByTestId('ice-name').fill('Marijke Visser');
  await sheet.getByTestId('ice-phone').fill('06 1234 5678');
  await expect(save).toBeDisabled();
  await sheet.getByTestId('ice-phone').fill('0612345678');
  await sandbox.next({
    operation: 'updateMainTenant',
    data: { success: false },
  });
  await save.click();
  await page.getByRole('alertdialog').getByText('OK').click();
  // The mutation succeeds, but no response arrives. The app must not show an error.
  await dropFirstResponse(page, 'updateMainTenant');
  await save.click();
  await expect(page.getByTestId('ice')).toContainText('Marijke Visser');

  await page.getByTestId('arrival-time').click();
  await expect(save).toBeDisabled();
  await sheet.getByRole('radio', { name: '16:00 - 17:00' }).click();
  await dropFirstResponse(page, 'updateArrivalTime');
  await save.click();
  await expect(sheet).toBeHidden();
  await expect(page.getByTestId('arrival-time')).toContainText('from 16:00 - 17:00');
  const website = page.context().waitForEvent('request', request => request.isNavigationRequest());
  await page.getByTestId('payment').click();
  expect((await website).url()).toMatch(/\/my-stay\/41250001$/);
  // The back button must close the screen of the booking. The bottom sheets that were closed before
  // must not react to it.
  await page.evaluate(() => window.device.back());
  await expect(page.getByTestId('payment')).toBeHidden();
  await expect(banner).toContainText('2 steps to go');
  await expect(banner).toContainText('50%');
});

test('the check-in banner appears when the pitch becomes ready', async ({
  page,
  brand,
  sandbox,
}) => {
  const accommodationReadyDateTime = Math.floor(Date.now() / 1000) + 300;
  await sandbox.state({ bookings: { 41250042: { accommodationReadyDateTime } } });
  await page.clock.install();
  const { banner } = await start(page, brand, guests.jonas);
  await page.getByTestId('guide-thumbnail').first().waitFor();
  // Lets four minutes pass, so that all late responses have arrived. Afterwards, only the clock can
  // make the banner appear.
  for (let minute = 1; minute <= 4; minute++) await page.clock.runFor('01:00');
  await expect(banner).toBeHidden();
  await page.clock.runFor('02:00');
  await expect(banner).toContainText('Check in now');
});

test('a camping guest checks in at the pitch', async ({ page, brand, sandbox }) => {
  await sandbox.state({ bookings: { 41250042: { accommodationReadyDateTime: 1 } } });
  const { banner, sheet, press } = await start(page, brand, guests.jonas);
  await banner.filter({ hasText: 'Check in now' }).click();
  const checkIn = sheet.getByRole('button', { name: 'Check in', exact: true });
  await expect(checkIn).toBeDisabled();
  await sheet.getByRole('checkbox', { name: 'I’m at pitch 14' }).click();
  await sandbox.next({ operation: 'checkinNow', message: 'out of order' });
  await checkIn.click();
  await page.getByRole('alertdialog').getByText('OK').click();
  await checkIn.click();
  await expect(page.getByText('You’re checked in!')).toBeVisible();
  await press('Close');
  await expect(banner).toBeHidden();
  expect(eventsOf(await sandbox.log(), 'checkin_')).toEqual([
    'checkin_begin',
    'checkin_error: out of order',
    'checkin_complete',
  ]);

  // The guest has checked in, so the banner must stay hidden on other screens and after a restart.
  await page.getByTestId('guide-thumbnail').first().click();
  await expect(page.getByTestId('guide-next-button').first()).toBeVisible();
  await page.reload();
  // Waits for the tips, because the banner would appear together with them.
  await page.getByTestId('guide-thumbnail').first().waitFor();
  await expect(banner).toBeHidden();
});

test('a guest completes the cleaning checklist, selects a departure time and checks out, in German', {
  tag: '@orlimont',
}, async ({ page, brand, sandbox }) => {
  const [guest, reference] =
    brand === 'tovema' ? [guests.ida, '41250041'] : [guests.finn, '41250021'];
  // The guest leaves tomorrow, and gets 20 euros back.
  const times = { departureDate: at(1), accommodationShouldLeaveDateTime: at(1, '10:30') };
  await sandbox.state({ bookings: { [reference]: { ...times, pendingPayment: -20 } } });
  // The guest has checked off two tasks that are no longer on the park's list. They must not count
  // as completed tasks.
  const ticked = [{ reference, checked: ['sauna', 'curtains'], completed: false }];
  const { banner, sheet, press } = await start(page, brand, guest, {
    selectedCulture: 'de-DE',
    digital_cleaning_persist: JSON.stringify(ticked),
  });
  await banner.filter({ hasText: 'Vor der Abreise' }).click();

  await page.getByTestId('cleaning-checklist').click();
  const finish = sheet.getByRole('button', { name: 'Fertig', exact: true });
  const tasks = sheet.getByRole('checkbox');
  await tasks.first().click();
  await expect(tasks.first()).toBeChecked();
  await expect(finish).toBeDisabled();
  await sheet.getByTestId('check-all').click();
  await finish.click();
  await expect(sheet).toContainText('Vielen Dank!');
  await page.reload();
  await banner.click();

  await page.getByTestId('departure-time').click();
  await sheet.getByRole('radio', { name: 'Morgen' }).click();
  await sheet.getByRole('radio', { name: 'Vor 7:30' }).click();
  await sandbox.next({
    operation: 'updateDepartureTime',
    data: { success: false, message: 'Ask the reception' },
  });
  await sheet.getByRole('button', { name: 'Speichern', exact: true }).click();
  await expect(page.getByText('"Ask the reception"')).toBeVisible();
  await page.getByTestId('close-popup').click();
  await sheet.getByRole('radio', { name: 'Heute' }).click();
  await sheet.getByRole('radio', { name: 'Abend' }).click();
  await dropFirstResponse(page, 'updateDepartureTime');
  await sheet.getByRole('button', { name: 'Speichern', exact: true }).click();
  await expect(sheet).toBeHidden();
  const told = (await sandbox.log()).filter(each => each.operation === 'updateDepartureTime');
  expect(told.map(({ variables }) => variables)).toMatchObject([
    { variables: { departureTime: at(1, '07:29') } },
    { variables: { departureTime: at(0, '23:59') } },
  ]);
  await press('Schließen');

  await expect(banner).toContainText('Morgen haben Sie bis 10:30 Uhr Zeit');
  await banner.filter({ hasText: 'Jetzt auschecken' }).click();
  const data = { success: false, message: 'Not yet' };
  await sandbox.next({ operation: 'checkoutNow', data });
  await sheet.getByTestId('check-out').click();
  await expect(page.getByText('"Not yet"')).toBeVisible();
  await page.getByTestId('close-popup').click();
  await sheet.getByTestId('check-out').click();
  await expect(page.getByText('Ihr Guthaben erstatten wir Ihnen')).toBeVisible();
  // Finds the button by its text, because the bottom sheet's close icon, which has the same name,
  // is still visible for a moment.
  await page.getByText('Schließen', { exact: true }).click();
  await expect(banner).toBeHidden();
});

test('a completed cleaning checklist stays complete when the park adds a task', async ({
  page,
  brand,
}) => {
  const done = [{ reference: '41250041', checked: ['beds'], completed: true }];
  const stored = { digital_cleaning_persist: JSON.stringify(done) };
  const { banner, sheet } = await start(page, brand, guests.ida, stored);
  await banner.click();
  // The accessible name must contain the state of the task, because the screen shows it only as a
  // colour.
  await expect(page.getByTestId('departure-time')).toHaveAccessibleName(/^Not complete yet/);
  const list = page.getByTestId('cleaning-checklist');
  await expect(list).toHaveAccessibleName(/^Complete/);
  await list.click();
  await expect(sheet.getByRole('checkbox', { name: 'Floors swept' })).not.toBeChecked();
  const close = sheet.getByRole('button', { name: 'Close', exact: true });
  // A completed checklist has a close button at the top, and another one at the end instead of the
  // button to finish the checklist.
  await expect(close).toHaveCount(2);
  await close.last().click();
  await expect(sheet).toBeHidden();
});

test('the tasks of accommodations in one booking are counted together', async ({ page, brand }) => {
  const { banner } = await start(page, brand, guests.karin);
  await expect(banner).toContainText('2 steps to go');
  await expect(banner).toContainText('75%');
  await createGuestActions(page).comeBack();
  await banner.click();
  await expect(page.getByTestId('booking-card')).toContainText('2 steps to go');
});

test('the banner counts the tasks of the first booking before those of a second one for the same days', async ({
  page,
  brand,
}) => {
  const { banner } = await start(page, brand, guests.lars);
  await expect(banner).toContainText('A few steps to go');
  await expect(banner).toContainText('75%');
});

test('a banner on the Park tab leads back to the park of the booking', async ({ page, brand }) => {
  const { banner } = await start(page, brand, guests.anna, { selectedPark: 'PKG' });
  await createGuestActions(page).openTab('park');
  await banner.filter({ hasText: 'Back to your park' }).click();
  await expect(banner).toBeHidden();
});

test('a guest reports damage with the copied booking details', async ({ page, brand, context }) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  const { banner, sheet } = await start(page, brand, guests.ida);
  await banner.click();
  await page.getByText('Report damage').filter({ visible: true }).click();
  await sheet.getByTestId('copy-numbers').click();
  await expect(sheet.getByText('Copied')).toBeVisible();
  expect(await page.evaluate(() => navigator.clipboard.readText())).toMatch(
    /^Booking: 41250041\r?\nAccommodation: 18$/,
  );
  await expect(sheet.getByRole('link')).toHaveText([/WhatsApp/, /999 555 010/, /@/]);
  expect(await getOpenedUrl(page, sheet.getByRole('link', { name: 'WhatsApp' }))).toBe(
    'https://wa.me/31999555010',
  );
  expect(await getOpenedUrl(page, sheet.getByRole('link', { name: '999 555 010' }))).toBe(
    'tel:+31999555010',
  );
  expect(await getOpenedUrl(page, sheet.getByRole('link', { name: '@' }))).toMatch(/^mailto:/);
});
