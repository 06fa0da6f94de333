import type { Page } from '@playwright/test';
import { at } from '../sandbox/samples/dates.ts';
import { getToken, store, storeGuest } from './deviceStorage.ts';
import { createGuestActions, getOpenedUrl, guests } from './guestActions.ts';
import { expect, type Sandbox, test } from './sandbox.ts';

// A browser's clock that a walk moves gives dates in the phone's own zone, also to what asks for UTC.
test.use({ timezoneId: 'UTC' });

/** Houses that can be Dirk's: two at Heidehof, one at Duinrand & Zee. */
const [first, second, byTheSea] = ['41250099', '555555', '777777'] as const;
/** Anna's house at Heidehof, whose key Dirk may hold. */
const annas = '41250001';

/** So many days from today. The house is ready since midnight, and all is done. */
const stay = (from: number, to: number, change: object = {}) => ({
  status: from < 0 ? 'ARRIVED' : 'BOOKED',
  holidayStarted: from < 0,
  arrivalDate: at(from),
  departureDate: at(to),
  accommodationReadyDateTime: at(from),
  accommodationShouldLeaveDateTime: at(to, '10:30'),
  accommodationLeaveDateTime: at(to, '23:00'),
  featuresEnabled: { checkoutNow: to <= 1 },
  ...change,
});
const own = (from: number, to: number, change: object = {}) =>
  stay(from, to, { account: guests.dirk.email, ...change });
const pitch = {
  unitTypeIndicator: 'CAMPING',
  lockType: null,
  featuresEnabled: { checkIn: { manual: true, qrCode: true } },
};

/** Dirk's phone at that time of today, with Anna's key on it if he holds that. */
async function start(
  page: Page,
  brand: string,
  sandbox: Sandbox,
  time: number,
  bookings: Record<string, object>,
) {
  // The phone's clock may be many hours from the sandbox's.
  await sandbox.state({ bookings, accessTokenSeconds: 10 * 86_400 });
  await storeGuest(page, brand, await getToken(page, guests.dirk));
  if (annas in bookings) {
    const dates = { arrivalDate: at(0), departureDate: at(4) };
    await store(page, brand, {
      meta_reservations: JSON.stringify([{ bookingReference: annas, ...dates }]),
      keys: JSON.stringify({ [annas]: { generatedId: 'phone-1', deviceId: 'name' } }),
      'keychain/salto_user_tokens': JSON.stringify({ [annas]: 'token' }),
      [`lock/${annas}`]: 'phone-1',
    });
  }
  await page.clock.install({ time: time * 1000 });
  await page.goto(`/${brand}`);
  const status = page.getByRole('status', { includeHidden: true });
  return {
    ...createGuestActions(page),
    banner: page.getByTestId('launcher-banner'),
    status,
    house: status.locator('..'),
    async openDoor() {
      await expect.poll(() => page.evaluate(() => window.device.lock.state().trying)).toBe(true);
      await page.evaluate(() => window.device.lock.hold());
      await expect(status).toContainText(/There you go!.*Turn the lock/s);
    },
  };
}

test('on the day of a move the key goes from the old house to the new one', async ({
  page,
  brand,
  sandbox,
}) => {
  const guest = await start(page, brand, sandbox, at(0, '10:20'), {
    [byTheSea]: own(-7, 0),
    [first]: own(0, 7),
  });
  await guest.openTab('key');
  await expect(guest.status).toContainText('Your key works here');
  await expect(guest.house).toContainText('Duinrand & Zee');
  await page.clock.fastForward('15:00');
  await expect(guest.house).toContainText('Heidehof');
  await guest.openDoor();
});

test('who has checked out in the evening sleeps behind a door that still opens', async ({
  page,
  brand,
  sandbox,
}) => {
  const guest = await start(page, brand, sandbox, at(1, '02:00'), {
    [byTheSea]: own(-6, 1, { status: 'DEPARTED' }),
    [first]: own(1, 8, { accommodationReadyDateTime: at(1, '15:00') }),
  });
  await guest.openTab('key');
  await expect(guest.house).toContainText('Duinrand & Zee');
  await guest.openDoor();
});

test('a friend’s key does not hide what the own house waits for', async ({
  page,
  brand,
  sandbox,
}) => {
  const guest = await start(page, brand, sandbox, at(0, '15:30'), {
    [annas]: stay(0, 4),
    [byTheSea]: own(0, 4, { iceName: null }),
  });
  await expect(guest.banner).toContainText('1 step to go');
  await guest.openTab('key');
  await expect(guest.house).toContainText('Heidehof');
  await page.getByTestId('ice').filter({ visible: true }).click();
  await page.getByTestId('ice-name').fill('Marijke Visser');
  await page.getByTestId('ice-phone').fill('0612345678');
  await page.getByRole('button', { name: 'Save', exact: true }).click();
  await expect(guest.house).toContainText('Duinrand & Zee');
  await guest.openDoor();
});

test('a friend’s stay that was called off leaves the own key alone', async ({
  page,
  brand,
  sandbox,
}) => {
  const guest = await start(page, brand, sandbox, at(0, '14:50'), {
    [annas]: stay(0, 4, { status: 'CANCELLED' }),
    [byTheSea]: own(0, 4, { accommodationReadyDateTime: at(0, '15:00') }),
  });
  await guest.openTab('bookings');
  await expect(page.getByTestId('booking-card').last()).toContainText('Cancelled');
  await guest.openTab('key');
  await expect(guest.status).toContainText('You can use your key from 3:00 PM');
  await page.clock.fastForward('15:00');
  await guest.openDoor();
});

test('a camper checks in at each of two pitches, with the key of the parents’ house', async ({
  page,
  brand,
  sandbox,
}) => {
  const guest = await start(page, brand, sandbox, at(0, '14:00'), {
    [annas]: stay(0, 4),
    [first]: own(0, 4, pitch),
    [second]: own(0, 4, pitch),
  });
  await expect(guest.banner).toContainText('Check in now');
  for (const number of ['65', '64']) {
    const link = `https://go.tovema.example/x/ijn79s4b?details=PKA-${number}`;
    const scan = () => page.evaluate(url => window.device.openLink(url, 'attribution'), link);
    await expect.poll(scan).toBe(true);
    await expect(page.getByText('You’re checked in!')).toBeVisible();
    await page.getByRole('button', { name: 'Close', exact: true }).click();
  }
  await expect(guest.banner).toBeHidden();
  const checkins = (await sandbox.log()).filter(({ operation }) => operation === 'checkinNow');
  expect(checkins.map(({ variables }) => variables)).toMatchObject([
    { variables: { bookingReference: second } },
    { variables: { bookingReference: first } },
  ]);
});

test('who checks out of one of two houses is at once at the other', async ({
  page,
  brand,
  sandbox,
}) => {
  const guest = await start(page, brand, sandbox, at(0, '20:00'), {
    // Whoever owns the house settles it another time.
    [byTheSea]: own(-6, 1, { isOwner: true, pendingPayment: 40 }),
    [first]: own(-2, 5),
  });
  await expect(guest.banner).toContainText('House number 32 · Duinrand & Zee');
  await guest.banner.click();
  await page.getByTestId('check-out-now').click();
  await expect(page.getByRole('dialog')).toContainText('House number 32 · Duinrand & Zee');
  await page.getByTestId('check-out').click();
  await expect(page.getByText('Your holiday isn’t over yet')).toBeVisible();
  await page.getByRole('button', { name: 'Close', exact: true }).last().click();
  await page.getByRole('button', { name: 'Close', exact: true }).last().click();
  await expect(page.getByTestId('start-scroll')).toContainText('Heidehof');
});

test('a friend’s key says from when it opens, and until when', async ({ page, brand, sandbox }) => {
  const guest = await start(page, brand, sandbox, at(0, '14:50'), {
    [annas]: stay(0, 4, {
      // Where nothing else opens before.
      parkCode: 'PKB',
      accommodationReadyDateTime: at(0, '15:00'),
      accommodationReadyCommunicationDateTime: at(0, '15:00'),
    }),
  });
  await guest.openTab('key');
  await expect(guest.status).toContainText('You can use your key from 3:00 PM');
  await page.clock.fastForward('15:00');
  await guest.openDoor();
  await page.clock.setSystemTime(at(4, '23:05') * 1000);
  await guest.comeBack();
  await expect(guest.status).toContainText('Your stay has ended');
});

test('the way from a booking’s page leads to its own house', async ({ page, brand, sandbox }) => {
  const guest = await start(page, brand, sandbox, at(0, '12:00'), {
    [first]: own(-1, 3),
    [second]: own(3, 7),
  });
  await guest.openTab('bookings');
  await page.getByTestId('booking-card').filter({ hasText: 'House number 65' }).click();
  const way = page.getByTestId('route-acco').filter({ visible: true });
  expect(decodeURIComponent(await getOpenedUrl(page, way))).toContain('Accommodation 65');
});

test('from noon on the app is about the next house, also while it is open', async ({
  page,
  brand,
  sandbox,
}) => {
  const guest = await start(page, brand, sandbox, at(0, '11:50'), {
    [byTheSea]: own(-7, 0),
    [first]: own(0, 7, { holidayStarted: true }),
  });
  const page1 = page.getByTestId('start-scroll');
  await expect(page1).toContainText('Duinrand & Zee');
  await expect(guest.banner).toContainText('Duinrand & Zee');
  // A moment after the first view the app keeps whose park the guest looks at.
  const kept = () => page.evaluate(() => Object.keys(localStorage).join());
  await expect.poll(kept).toContain('park_of_stay');
  await page.clock.fastForward('15:00');
  await expect(page1).toContainText('Heidehof');
  await page1.getByText('Report damage').click();
  await expect(page.getByTestId('copy-numbers')).toContainText(first);
  await page.getByRole('button', { name: 'Close', exact: true }).click();
  await guest.openTab('park');
  await expect(page.getByRole('heading', { name: 'Heidehof' })).toBeVisible();
});

test('who has nothing but a friend’s stay reads on Start that it was called off', async ({
  page,
  brand,
  sandbox,
}) => {
  await start(page, brand, sandbox, at(0, '12:00'), {
    [annas]: stay(1, 5, { status: 'CANCELLED' }),
  });
  await expect(page.getByText('Cancelled', { exact: true })).toBeVisible();
});

test('a wish hangs in the tree of one stay, not of the next one as well', async ({
  page,
  brand,
  sandbox,
}) => {
  await sandbox.state({ parks: { PKA: { festivities: { christmas: true } } } });
  const guest = await start(page, brand, sandbox, at(0, '12:00'), {
    [first]: own(-1, 3),
    [byTheSea]: own(3, 7),
  });
  const tree = page.getByTestId('wishing-tree-banner').filter({ visible: true });
  await expect(tree).toBeVisible();
  await guest.openTab('bookings');
  for (const [park, trees] of [
    ['Heidehof', 1],
    ['Duinrand & Zee', 0],
  ] as const) {
    await page.getByTestId('booking-card').filter({ hasText: park }).click();
    await expect(page.getByText('Contact reception').filter({ visible: true })).toBeVisible();
    await expect(tree).toHaveCount(trees);
    await page.evaluate(() => window.device.back());
  }
});
