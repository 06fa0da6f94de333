import type { Page } from '@playwright/test';
import { getToken, store, storeGuest } from './deviceStorage.ts';
import { createGuestActions, guests } from './guestActions.ts';
import { expect, type LogEntry, test } from './sandbox.ts';

/** Links that come from outside are heard once the first view has been there for a moment. */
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

test('the code of a pitch checks its guest in, and nobody else', async ({
  page,
  app,
  brand,
  sandbox,
}) => {
  const reference = '41250002';
  /** A link is judged by what the app has loaded, and that is what it saves. */
  const hasLoaded = (answer: RegExp) =>
    expect.poll(() => page.evaluate(() => Object.values(localStorage).join())).toMatch(answer);
  await storeGuest(page, brand, await getToken(page, guests.bob));
  await page.goto(app);
  await expect(page.getByTestId('profile-tab')).toBeVisible();
  await hasLoaded(/"accommodationReadyDateTime":\d/);
  // The phone's camera reads the code, and starts the app with it.
  await page.goto(`${app}?kind=attribution&link=${encodeURIComponent(pitch('PKA-013'))}`);
  await expect(page.getByText('This isn’t your pitch')).toBeVisible();
  await understood(page).click();
  await open(page, pitch('PKA-012'), 'attribution');
  await expect(page.getByText('You’re early')).toBeVisible();
  // Whoever leaves the word open and scans again reads it again.
  await open(page, pitch('PKA-012'), 'attribution');
  await expect.poll(async () => checkins(await sandbox.log())).toHaveLength(3);
  await expect(page.getByText('You’re early')).toBeVisible();

  await sandbox.state({ bookings: { [reference]: { accommodationReadyDateTime: 1 } } });
  // The booking is asked for again when the guest comes back to the app.
  await createGuestActions(page).comeBack();
  await hasLoaded(/"accommodationReadyDateTime":1[,}]/);
  await sandbox.next({ operation: 'checkinNow', data: { success: false, message: 'Not now' } });
  await open(page, pitch('PKA-012'), 'attribution');
  await expect.poll(async () => checkins(await sandbox.log())).toHaveLength(4);
  await page.getByTestId('launcher-banner').click();
  await expect(page.getByText('Are you at your pitch?')).toBeVisible();
  // While the service takes its time nothing shows, and the guest scans again.
  await sandbox.next({ operation: 'checkinNow', delay: 500, times: 2 });
  await open(page, pitch('PKA-012'), 'attribution');
  await open(page, pitch('PKA-012'), 'attribution');
  await expect(page.getByText('You’re checked in!')).toBeVisible();
  await expect(page.getByText('from the Heidehof team')).toBeVisible();
  await page.getByRole('button', { name: 'Close', exact: true }).click();
  await expect(page.getByTestId('guide-thumbnail').first()).toBeInViewport();
  // Start has nothing left to ask.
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
  test(`the code of a pitch ${isLeft ? 'leaves' : 'closes'} “${row}” on the booking’s page`, async ({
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

test('a scanned pitch that starts the app waits for the guest’s bookings', async ({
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

test('a key-share link that can’t be read says what helps', async ({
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
