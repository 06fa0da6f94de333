import type { Page } from '@playwright/test';
import { getToken, store, storeGuest } from './deviceStorage.ts';
import { createGuestActions, guests } from './guestActions.ts';
import { expect, type LogEntry, test } from './sandbox.ts';

/**
 * Opens a link from outside the app. Repeats this until the app accepts the link, because it starts
 * to listen for links only after the first screen.
 */
const open = (page: Page, url: string, kind: 'dynamic' | 'attribution') =>
  expect
    .poll(() =>
      page.evaluate(([url, kind]) => window.device.openLink(url, kind), [url, kind] as const),
    )
    .toBe(true);
const pitch = (code: string) => `https://go.tovema.example/x/ijn79s4b?details=${code}`;
const understood = (page: Page) => page.getByRole('button', { name: 'Got it' });

const checkins = (log: LogEntry[]) =>
  log
    .filter(({ event, name }) => event === 'analytics' && name?.startsWith('checkin_'))
    .map(({ name, params }) => [name, params?.reason ?? params?.bookingReference]);

test('scanning the pitch’s QR code checks in its guest and nobody else', async ({
  page,
  app,
  brand,
  sandbox,
}) => {
  const reference = '41250002';
  /**
   * Waits until the app has saved a response that matches `answer`. The app needs the booking's
   * data to check the QR code of a pitch.
   */
  const hasLoaded = (answer: RegExp) =>
    expect.poll(() => page.evaluate(() => Object.values(localStorage).join())).toMatch(answer);
  await storeGuest(page, brand, await getToken(page, guests.bob));
  await page.goto(app);
  await expect(page.getByTestId('profile-tab')).toBeVisible();
  await hasLoaded(/"accommodationReadyDateTime":\d/);
  // Starts the app with the link from the QR code, as the phone's camera does.
  await page.goto(`${app}?kind=attribution&link=${encodeURIComponent(pitch('PKA-013'))}`);
  await expect(page.getByText('This isn’t your pitch')).toBeVisible();
  await understood(page).click();
  await open(page, pitch('PKA-012'), 'attribution');
  await expect(page.getByText('You’re early')).toBeVisible();
  // Scans the code again while the text "You're early" is still visible. The app must show the text
  // again.
  await open(page, pitch('PKA-012'), 'attribution');
  await expect.poll(async () => checkins(await sandbox.log())).toHaveLength(3);
  await expect(page.getByText('You’re early')).toBeVisible();

  await sandbox.state({ bookings: { [reference]: { accommodationReadyDateTime: 1 } } });
  // Coming back to the app makes it refetch the booking, in which the pitch is now ready.
  await createGuestActions(page).comeBack();
  await hasLoaded(/"accommodationReadyDateTime":1[,}]/);
  await sandbox.next({ operation: 'checkinNow', data: { success: false, message: 'Not now' } });
  await open(page, pitch('PKA-012'), 'attribution');
  await expect.poll(async () => checkins(await sandbox.log())).toHaveLength(4);
  await page.getByTestId('launcher-banner').click();
  await expect(page.getByText('Are you at your pitch?')).toBeVisible();
  // The guest scans the pitch's QR code twice, because the first check-in is slow. The app must
  // report only one check-in.
  await sandbox.next({ operation: 'checkinNow', delay: 500, times: 2 });
  await open(page, pitch('PKA-012'), 'attribution');
  await open(page, pitch('PKA-012'), 'attribution');
  await expect(page.getByText('You’re checked in!')).toBeVisible();
  await expect(page.getByText('from the Heidehof team')).toBeVisible();
  await page.getByRole('button', { name: 'Close', exact: true }).click();
  await expect(page.getByTestId('guide-thumbnail').first()).toBeInViewport();
  // The banner that offers the check-in must disappear after the check-in.
  await expect(page.getByTestId('launcher-banner')).toBeHidden();
  expect(checkins(await sandbox.log())).toEqual([
    ['checkin_error', 'incorrect-spot'],
    ['checkin_error', 'too-early'],
    ['checkin_error', 'too-early'],
    ['checkin_error', 'api-call-failed'],
    ['checkin_begin', reference],
    ['checkin_complete', reference],
  ]);
  await open(page, pitch('PKA-012'), 'attribution');
  await expect(page.getByText('You’ve already checked in')).toBeVisible();
});

for (const [row, isLeft] of [
  ['Check in now', false],
  ['Emergency contact', true],
] as const) {
  test(`scanning the pitch’s QR code ${isLeft ? 'keeps' : 'closes'} the bottom sheet “${row}”`, async ({
    page,
    app,
    brand,
    sandbox,
  }) => {
    await sandbox.state({ bookings: { 41250042: { accommodationReadyDateTime: 1 } } });
    await storeGuest(page, brand, await getToken(page, guests.jonas));
    await page.goto(app);
    await createGuestActions(page).openTab('bookings');
    await page.getByTestId('booking-card').click();
    await page.getByTestId('booking-scroll-container').getByText(row).click();
    const sheet = page.getByRole('dialog', { name: row });
    await expect(sheet).toBeVisible();
    await open(page, pitch('PKA-014'), 'attribution');
    await expect(page.getByText('You’re checked in!')).toBeVisible();
    await page.evaluate(() => window.device.back());
    await expect(page.getByText('You’re checked in!')).toBeHidden();
    await expect(sheet).toBeVisible({ visible: isLeft });
  });
}

test('a QR code that starts the app is handled after the guest’s bookings have loaded', async ({
  page,
  app,
  brand,
  sandbox,
}) => {
  await storeGuest(page, brand, await getToken(page, guests.bob));
  await sandbox.next({ operation: 'reservations', delay: 1000 });
  await sandbox.next({ operation: 'reservation', delay: 1000 });
  await page.goto(`${app}?kind=attribution&link=${encodeURIComponent(pitch('PKA-012'))}`);
  await expect(page.getByText('You’re early')).toBeVisible();
  expect(checkins(await sandbox.log())).toEqual([['checkin_error', 'too-early']]);
});

test('a broken link to a shared key explains what the guest can do', async ({
  page,
  app,
  brand,
  sandbox,
}) => {
  await store(page, brand, { launchedBefore: 'true', onboarded: 'true' });
  await page.goto(app);
  await expect(page.getByTestId('profile-tab')).toBeVisible();
  const link = 'https://open.tovema.example/share-digital-key?data=broken';
  await open(page, link, 'dynamic');
  await expect(page.getByText('We can’t get your key')).toBeVisible();
  await understood(page).click();
  await expect(page.getByText('We can’t get your key')).toBeHidden();
  await sandbox.state({ config: { store_version: '9.0.0' } });
  await open(page, link, 'dynamic');
  await expect(page.getByText('Your app isn’t up to date')).toBeVisible();
});
