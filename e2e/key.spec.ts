import type { Page } from '@playwright/test';
import { getToken, store, storeGuest } from './deviceStorage.ts';
import { createGuestActions, guests } from './guestActions.ts';
import { expect, type LogEntry, test } from './sandbox.ts';

const annas = '41250001';
const allDone = {
  checklist: { needsToPay: false, needsCompanyRegistration: false, needsArrivalTime: false },
  iceName: 'Marijke Visser',
  pendingPayment: 0,
};

const door = (page: Page) => {
  // Waits until the phone is looking for a door, and then simulates the reaction of the lock.
  const meet = async (answer: 'hold' | 'refuse' | 'wrongKey') => {
    await expect.poll(() => page.evaluate(() => window.device.lock.state().trying)).toBe(true);
    await page.evaluate(name => window.device.lock[name](), answer);
  };
  return {
    opens: () => meet('hold'),
    refuses: () => meet('refuse'),
    saysWrongKey: () => meet('wrongKey'),
  };
};

/** Returns the status on the Key tab, even when a popup covers it. */
const statusOf = (page: Page) => page.getByRole('status', { includeHidden: true });

async function openKey(page: Page, brand: string, guest = guests.anna) {
  await storeGuest(page, brand, await getToken(page, guest));
  await page.goto(`/${brand}`);
  await createGuestActions(page).openTab('key');
}

const eventsOf = (log: LogEntry[], ...names: string[]) =>
  log.filter(({ name }) => name && names.includes(name)).map(({ name }) => name);

test('the digital key opens the door, and the first opening checks the guest in', {
  tag: ['@orlimont', '@tablet'],
}, async ({ page, brand, sandbox }) => {
  await sandbox.state({ bookings: { [annas]: allDone } });
  await openKey(page, brand, brand === 'tovema' ? guests.anna : guests.finn);
  const status = statusOf(page);
  await expect(status).toContainText('Your key works here');

  await door(page).refuses();
  await expect(status).toContainText('The door didn’t open');

  await page.evaluate(() => window.device.set({ online: false }));
  await door(page).opens();
  await expect(status).toContainText('There you go!');
  if (brand !== 'tovema') return;

  // The app sends the check-in only after the phone is online again.
  await page.evaluate(() => window.device.set({ online: true }));
  await expect
    .poll(async () => eventsOf(await sandbox.log(), 'checkin_complete', 'checkin_error'))
    .toEqual(['checkin_complete']);
});

test('the stored digital key opens the door when the phone is offline', async ({
  page,
  brand,
  sandbox,
}) => {
  await sandbox.state({ bookings: { [annas]: allDone } });
  await openKey(page, brand);
  await expect(statusOf(page)).toContainText('Your key works here');

  await page.addInitScript(() => {
    const leave = setInterval(() => {
      if (!window.device) return;
      clearInterval(leave);
      window.device.set({ online: false });
    });
  });
  await page.reload();
  await createGuestActions(page).openTab('key');
  // A popup says that the phone is offline. The key must open the door all the same.
  await expect(page.getByRole('dialog')).toBeVisible();
  await door(page).opens();
  const status = statusOf(page);
  await expect(status).toContainText('There you go!');
});

test('the Key tab appears immediately after a restart', async ({ page, brand, sandbox }) => {
  await openKey(page, brand);
  // Removes all saved responses before the restart. The Key tab must still appear, because the app
  // stores separately whether to show it.
  await page.addInitScript(() => {
    const saved = Object.keys(localStorage).find(name => name.includes('QUERY'));
    if (saved) localStorage.removeItem(saved);
  });
  await sandbox.next({ operation: 'reservations', delay: 15_000 });
  await page.reload();
  await createGuestActions(page).openTab('key');
  await expect(statusOf(page)).toContainText('Just a moment');
});

test('a digital key that the lock can’t read is replaced once', async ({
  page,
  brand,
  sandbox,
}) => {
  await sandbox.state({ bookings: { [annas]: allDone } });
  await openKey(page, brand);
  const status = statusOf(page);
  await expect(status).toContainText('Your key works here');
  await sandbox.next({ operation: 'lock-key', delay: 1500 });
  await door(page).saysWrongKey();
  await expect(status).toContainText('Getting your key ready');
  await expect(status).toContainText('Your key works here');
  // The lock can't read the new key either. The app must not replace the key again, but say that
  // the door didn't open.
  await door(page).saysWrongKey();
  await expect(status).toContainText('The door didn’t open');
  await door(page).opens();
  await expect(status).toContainText('There you go!');
});

test('a digital key is replaced automatically although the session at the lock provider has expired', async ({
  page,
  brand,
  sandbox,
}) => {
  await sandbox.state({ bookings: { [annas]: allDone } });
  await store(page, brand, {
    keys: JSON.stringify({ PERSONAL: { generatedId: 'phone-1', deviceId: 'name' } }),
    'keychain/salto_user_tokens': JSON.stringify({ PERSONAL: 'of a sign-in that has ended' }),
    'lock/': 'phone-1',
  });
  await openKey(page, brand);
  await door(page).saysWrongKey();
  await door(page).opens();
  await expect(statusOf(page)).toContainText('There you go!');
});

test('a guest can sign in again on the Key tab when the lock provider requires it', async ({
  page,
  brand,
  context,
  sandbox,
}) => {
  await sandbox.state({ bookings: { [annas]: allDone } });
  await storeGuest(page, brand, await getToken(page));
  await context.clearCookies({ name: 'session' });
  await page.goto(`/${brand}`);
  await createGuestActions(page).openTab('key');
  await page.getByTestId('key-scroll').getByText('Log in again').click();
  await page.getByTestId('password').fill(guests.anna.password);
  await page.getByTestId('login-button').click();
  await door(page).opens();
  await expect(statusOf(page)).toContainText('There you go!');
});

test('the digital key loads automatically after a failed attempt', { tag: '@orlimont' }, async ({
  page,
  brand,
  sandbox,
}) => {
  await sandbox.state({ bookings: { [annas]: allDone } });
  await sandbox.next({ operation: 'lock-key', status: 500 });
  await openKey(page, brand, brand === 'tovema' ? guests.anna : guests.finn);
  await door(page).opens();
  await expect(statusOf(page)).toContainText('There you go!');
});

test('the app tries the guest’s own key and a shared key, one after the other', async ({
  page,
  brand,
  sandbox,
}) => {
  const now = Math.floor(Date.now() / 1000);
  const stay = { arrivalDate: now - 2 * 86_400, departureDate: now + 2 * 86_400 };
  const shared = '555555';
  await sandbox.state({
    bookings: {
      [shared]: {
        ...stay,
        parkCode: 'PKB',
        accommodationShouldLeaveDateTime: stay.departureDate,
        accommodationLeaveDateTime: stay.departureDate,
      },
      // Cancels another booking of Carla that ends today, because the Key tab would show its key
      // first.
      '41250012': { status: 'CANCELLED' },
    },
  });
  await store(page, brand, {
    meta_reservations: JSON.stringify([{ bookingReference: shared, ...stay }]),
    keys: JSON.stringify({ [shared]: { generatedId: 'phone-1', deviceId: 'name' } }),
    'keychain/salto_user_tokens': JSON.stringify({ [shared]: 'token' }),
    [`lock/${shared}`]: 'phone-1',
  });
  await openKey(page, brand, guests.carla);
  const status = statusOf(page);
  const house = status.locator('..');
  await expect(house).toContainText('Heidehof');
  await door(page).opens();
  await expect(status).toContainText('There you go!');

  await door(page).refuses();
  await expect(house).toContainText('Duinrand & Zee');
  await door(page).opens();
  await expect(status).toContainText('There you go!');

  await door(page).refuses();
  await expect(house).toContainText('Heidehof');
});

test('the help for a key describes the lock, the access code and the sharing of its own accommodation', async ({
  page,
  app,
  brand,
  sandbox,
}) => {
  // Gives accommodation 41 an access code, and a different lock from Carla's other accommodations.
  // The help must describe this lock.
  await sandbox.state({ bookings: { 41250015: { lockType: 'SaltoOne', pin: '4711' } } });
  await storeGuest(page, brand, await getToken(page, guests.carla));
  await page.goto(app);
  await createGuestActions(page).openTab('bookings');
  await page.getByRole('button', { name: 'House number 41' }).click();
  await page.getByTestId('key-instructions').click();
  await expect(page.getByText('It locks again by itself.')).toBeVisible();
  await expect(page.getByText('Turn the lock to open')).toBeHidden();

  await page.getByText('Does the door lock by itself?').click();
  await expect(page.getByText('just pull the door shut')).toBeVisible();
  await page.getByText('access code').first().click();
  await page.getByRole('button', { name: 'View access code' }).click();
  await expect(page.getByRole('img', { name: '4711' })).toBeVisible();
  await page.evaluate(() => window.device.back());
  await page.getByText('Can I share my key?').click();
  await page.getByRole('button', { name: 'Share your key' }).click();
  // The screen must offer the keys of both accommodations in this booking.
  const houses = page.getByText(/^House number 4[12]/).filter({ visible: true });
  await expect(houses).toHaveText([/41/, /42/]);
});

test('after the stay, the Key tab says that the key has expired, and shows no tasks or facilities', async ({
  page,
  brand,
  sandbox,
}) => {
  const now = Math.floor(Date.now() / 1000);
  const over = { departureDate: now, accommodationLeaveDateTime: now - 60, status: 'DEPARTED' };
  await sandbox.state({ bookings: { [annas]: { ...over, arrivalDate: now - 3 * 86_400 } } });
  await openKey(page, brand);
  await expect(statusOf(page)).toContainText('Your key no longer works');
  // After the stay, the screen must neither ask for an emergency contact nor list the facilities.
  await expect(page.getByTestId('ice')).toBeHidden();
  await expect(page.getByTestId('key-facilities')).toBeHidden();
});

test('the phone looks for a door only while the Key tab is visible and Bluetooth is on', async ({
  page,
  brand,
  sandbox,
}) => {
  await sandbox.state({ bookings: { [annas]: allDone } });
  await openKey(page, brand);
  const state = () => page.evaluate(() => window.device.lock.state());
  const atDoors = { listening: true, offersToPay: false };
  await expect.poll(state).toMatchObject(atDoors);

  const guest = createGuestActions(page);
  await guest.openTab('profile');
  await expect.poll(state).toMatchObject({ listening: false, offersToPay: true });
  await guest.openTab('key');
  await expect.poll(state).toMatchObject(atDoors);

  await page.evaluate(() => window.device.set({ bluetooth: false }));
  await expect(page.getByText('Turn on Bluetooth')).toBeVisible({ timeout: 7000 });
  await expect.poll(state).toMatchObject({ listening: false });
  await page.evaluate(() => window.device.set({ bluetooth: true }));
  await expect.poll(state, { timeout: 7000 }).toMatchObject(atDoors);

  // While the app is in the background, the phone doesn't look for doors. Guests can then use it to
  // pay in shops, as usual.
  await page.evaluate(() => window.device.leave());
  await expect.poll(state).toMatchObject({ listening: false, offersToPay: true });
  await page.evaluate(() => window.device.comeBack());
  await expect.poll(state).toMatchObject(atDoors);
});

test('a guest shares the key with a person who isn’t signed in', async ({
  page,
  app,
  brand,
  browser,
  context,
  sandbox,
}) => {
  // Allows more time, because the test uses two phones one after the other.
  test.slow();
  await sandbox.state({ bookings: { [annas]: allDone } });
  await openKey(page, brand);
  await page.getByTestId('key-share').click();
  const ben = page.getByTestId('share-with').filter({ hasText: 'Ben de Vries' });
  await ben.click();
  const newLink = page.getByRole('button', { name: 'Share a new link' });
  await sandbox.next({ operation: 'keyShareCode', status: 500 });
  await newLink.click();
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await ben.click();
  await newLink.click();
  const sheet = page.getByRole('alertdialog');
  const [link = ''] = /https:\S+/.exec(await sheet.innerText()) ?? [];
  await sheet.getByRole('button', { name: 'Copy' }).click();
  await expect(ben).toContainText('Shared');

  const bensPhone = await browser.newContext();
  const cookies = await context.cookies();
  await bensPhone.addCookies(cookies.filter(({ name }) => name === 'sandbox-world'));
  const other = await bensPhone.newPage();
  // Each of three requests for Ben's key fails once: `lock-key`, which is prepared here, and
  // `lock-token` and `lock-guest`, which are prepared below. Ben must get the key all the same.
  await sandbox.next({ operation: 'lock-key', status: 500 });
  await other.goto(
    `${process.env.APP_ADDRESS}${app}?kind=dynamic&link=${encodeURIComponent(link)}`,
  );
  await other.getByTestId('firstName').fill('Bert');
  await other.getByTestId('lastName').fill('Jansen');
  await other.getByTestId('accept-key').click();
  await other.getByRole('button', { name: 'Got it' }).click();
  await other.getByTestId('firstName').fill('Ben');
  await other.getByTestId('lastName').fill('Vries');
  for (const operation of ['lock-token', 'lock-guest']) {
    await sandbox.next({ operation, status: 500 });
    await other.getByTestId('accept-key').click();
    await expect(other.getByRole('heading', { name: 'We can’t get your key' })).toBeVisible();
    await other.getByRole('button', { name: 'Got it' }).click();
  }
  await other.getByTestId('accept-key').click();

  // After a restart, the app no longer has the link. The stored key must still open the door.
  await other.reload();
  await createGuestActions(other).openTab('key');
  await door(other).opens();
  await expect(statusOf(other)).toContainText('There you go!');

  // Anna's app must show that Ben has activated his key when she comes back to the app.
  await createGuestActions(page).comeBack();
  await expect(ben).toContainText('Activated');
  // Anna opens the link that she has sent to Ben. It adds nothing, because she already has the
  // booking.
  await page.evaluate(url => window.device.openLink(url, 'dynamic'), link);
  await expect(page.getByText('This booking is already in your app.')).toBeVisible();
  await bensPhone.close();
});

test('the glow of the Key tab changes when the accommodation is ready', {
  tag: '@orlimont',
}, async ({ page, brand, sandbox }) => {
  const [who, booking] =
    brand === 'tovema'
      ? ([guests.anna, '41250001'] as const)
      : ([guests.finn, '41250021'] as const);
  const now = Math.floor(Date.now() / 1000);
  // Sets the arrival to yesterday. On the arrival day, the glow would also change when the guest
  // gets access to the park's facilities.
  const late = { arrivalDate: now - 24 * 3600, accommodationReadyDateTime: now + 1800 };
  await sandbox.state({ bookings: { [booking]: { status: 'BOOKED', ...late } } });
  await storeGuest(page, brand, await getToken(page, who));
  await page.clock.install();
  await page.goto(`/${brand}`);
  const glow = () =>
    page
      .getByTestId('key-tab')
      .locator('div')
      .evaluateAll(all => all.map(part => getComputedStyle(part).boxShadow).join(''));
  await expect.poll(glow).toContain('rgba');
  const before = await glow();
  await page.clock.fastForward('31:00');
  await expect.poll(glow).not.toBe(before);
});
