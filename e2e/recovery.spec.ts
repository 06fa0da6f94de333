/*
 * Checks that the app recovers when services fail, responses get lost, modules don't load or lists
 * contain gaps. Failures come from two places: `sandbox.next` and `sandbox.state` change what the
 * sandbox answers, while `page.route` and `dropFirstResponse` interfere between the page and the
 * sandbox. Tests sign a guest in through device storage and set up the failures for the first load
 * before they open the app. After that they lift the failure, press the retry button or send the
 * request again, and look for the real content. The last tests are generated from the table
 * `pages`.
 */
import type { Page } from '@playwright/test';
import { date } from '../sandbox/samples/dates.ts';
import { getToken, storeGuest } from './deviceStorage.ts';
import { createGuestActions, exposeNavigation, guests } from './guestActions.ts';
import { dropFirstResponse, expect, test } from './sandbox.ts';

/** Selects only elements on the visible screen, because hidden tabs can show the same error. */
const inReach = (page: Page) => page.locator(':not([inert] *)');

// The first answer fails as an HTTP response. The second has no `status`, so it arrives as a
// successful response whose body holds an error. The app has to offer a retry for both.
for (const [trouble, answer] of [
  ['is down', { status: 500, json: {} }],
  ['refuses a good sign-in', { json: { errors: [{ message: 'expired', errorCode: 4 }] } }],
] as const) {
  test(`the Bookings tab shows a retry button when the reservation service ${trouble}`, {
    tag: '@orlimont',
  }, async ({ page, app, brand }) => {
    await storeGuest(page, brand, await getToken(page, guests.anna));
    const bookings = '**/reservation/graphql';
    // Set before `goto`, so that even the first request for bookings gets the failing answer.
    await page.route(bookings, route => route.fulfill(answer));
    await page.goto(app);
    await createGuestActions(page).openTab('bookings');
    await expect(page.getByText('We couldn’t load this').and(inReach(page))).toBeVisible({
      timeout: 20_000,
    });
    await expect(page.getByTestId('add-reservation')).toBeHidden();
    // From here on, requests reach the sandbox again, so that the next attempt can succeed.
    await page.unroute(bookings);
    const again = page.getByTestId('load-again').and(inReach(page));
    // Repeats the whole block. If an automatic retry removes the button between the check and the
    // click, the click fails after a second and the next round finds the card.
    await expect(async () => {
      // Presses the retry button only if it is still visible, because the app also retries
      // automatically.
      if (await again.isVisible()) await again.click({ timeout: 1000 });
      await expect(page.getByTestId('booking-card')).toBeVisible({ timeout: 3000 });
    }).toPass();
  });
}

test('the Start tab shows a retry button when the bookings can’t be loaded', async ({
  page,
  app,
  brand,
  sandbox,
}) => {
  await storeGuest(page, brand, await getToken(page, guests.anna));
  // Limited to three failures, so that the press on the retry button below can get a real answer.
  await sandbox.next({ operation: 'reservations', status: 500, times: 3 });
  await page.goto(app);
  const again = page.getByTestId('load-again').and(inReach(page));
  await expect(again).toBeVisible();
  await expect(page.getByText('hello holiday')).toBeHidden();
  await expect(page.getByTestId('action-pad')).toBeHidden();
  await again.click();
  await expect(page.getByText('Heidehof').filter({ visible: true }).first()).toBeVisible();
});

test('a booking that can’t be loaded shows the details from the list, in every language', async ({
  page,
  app,
  brand,
  sandbox,
}) => {
  await storeGuest(page, brand, await getToken(page, guests.anna));
  // A number high enough that automatic retries don't use up the failures during the test.
  await sandbox.next({ operation: 'reservation', status: 500, times: 99 });
  await page.goto(app);
  const guest = createGuestActions(page);
  await guest.openTab('bookings');
  // A locator searches anew at each use, so the same one also finds the card after the language
  // has changed.
  const card = page.getByTestId('booking-card');
  await expect(card).toContainText('Heidehof');

  // Now the lists fail too. After the switch to German, the card can't rely on a fresh answer and
  // must still name the park.
  for (const operation of ['reservations', 'park']) {
    await sandbox.next({ operation, status: 500, times: 99 });
  }
  await guest.openTab('profile');
  await page.getByText('English').click();
  await page.getByRole('dialog').getByText('Deutsch').click();
  await guest.openTab('bookings');
  await expect(card).toContainText('Heidehof');
});

test('deleting an account succeeds although no response arrives', async ({ page, app, brand }) => {
  await storeGuest(page, brand, await getToken(page, guests.dirk));
  await page.goto(app);
  await createGuestActions(page).openTab('profile');
  await page.getByTestId('my-data').click();
  await page.getByTestId('delete-account').click();
  const sheet = page.getByRole('dialog');
  const notice = page.getByRole('alertdialog');
  await sheet.getByRole('textbox').fill(guests.dirk.password);
  // Must come before the press on Delete, or the response could arrive before anything drops it.
  await dropFirstResponse(page, 'deleteAccount');
  await sheet.getByRole('button', { name: 'Delete' }).click();
  await expect(notice).toContainText('logged you out');
});

test('activating an account succeeds although no response arrives', async ({
  page,
  app,
  brand,
  sandbox,
}) => {
  // The token is fetched before the next line makes the account unverified.
  await storeGuest(page, brand, await getToken(page, guests.anna));
  await sandbox.state({ guests: { [guests.anna.email]: { verified: false } } });
  // The bookings refuse the sign-in as expired, and the refusal of `refreshToken` keeps the app
  // from renewing it. So the guest has to log in again, now with an unverified account.
  await sandbox.next({ operation: 'reservations', message: 'expired', errorCode: 4 });
  await sandbox.next({ operation: 'refreshToken', message: 'refused', errorCode: 4 });
  await page.goto(app);
  await createGuestActions(page).fillIn(guests.anna);
  await expect(page.getByText(`code to ${guests.anna.email}`)).toBeVisible();
  // The wait for the text above makes sure that the code has been requested. Without a mail in the
  // log, `mail` would be undefined and the next line would throw.
  const mail = (await sandbox.log()).find(({ event }) => event === 'mail') as { code?: string };
  await page.getByRole('textbox').fill(String(mail.code));
  await dropFirstResponse(page, 'activateAccount');
  const activate = page.getByRole('button', { name: 'Activate' });
  await activate.click();
  await expect(page.getByText('that didn’t work')).toBeVisible();
  // The first press lost its response and showed an error. This one sends the same code again, and
  // the guest must still get through.
  await activate.click();
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(page.getByRole('heading', { name: 'Log in again' })).toBeHidden();
});

test('a module that can’t be loaded at first is loaded automatically later', async ({
  page,
  app,
  brand,
  sandbox,
}) => {
  await storeGuest(page, brand, await getToken(page, guests.anna));
  const code = '**/*.js';
  // Modules are recognised by a test id in their code, since this needs no knowledge of their file
  // names. The handler fetches each script, aborts those that contain one of the two ids and
  // passes the others on.
  await page.route(code, async route => {
    const response = await route.fetch();
    const isLost = /"(old-map|notifications-item)"/.test(await response.text());
    return isLost ? route.abort() : route.fulfill({ response });
  });
  await page.goto(app);
  // Can only be read once the page is open, which is why the test decides to skip after `goto`.
  const isBuilt = !(await page.evaluate('window.__DEV__'));
  test.skip(!isBuilt, 'Only an exported build distinguishes a missing module from a broken one');
  const map = page.getByTestId('action-pad').getByTestId('map');
  await map.click();
  // Clicks near the corner, because the middle of the backdrop may lie beneath the popup.
  await page.getByTestId('popup-backdrop').click({ position: { x: 5, y: 5 } });

  const messages = page.getByTestId('notifications');
  await messages.click();
  await expect(page.getByText('We’ll keep trying')).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).click();
  // The first click opens a popup. The second one must not close it.
  await map.dblclick();
  await expect(page.getByTestId('popup-backdrop')).toBeVisible();
  // Waits for handlers that are still fetching a script, then lets the modules through. The map
  // must appear without another click.
  await page.unrouteAll({ behavior: 'wait' });
  await expect(page.getByTestId('old-map')).toBeVisible();
  await expect(map).toBeVisible();
  expect((await sandbox.log()).filter(({ event }) => event === 'crash')).toEqual([]);
});

test('the app ignores null items in the services’ lists', async ({ page, brand, sandbox }) => {
  await sandbox.state({ bookings: { '41250001': { status: 'ARRIVED' } } });
  await page.route(/graphql/, async route => {
    const response = await route.fetch();
    const { data, errors } = await response.json();
    // `JSON.parse` calls this for inner values first, so nested lists get a gap as well: `[[1]]`
    // becomes `[null, [null, 1]]`. The added nulls aren't visited again.
    const withGaps = (_: string, part: unknown) => (Array.isArray(part) ? [null, ...part] : part);
    // Without `?? null`, an answer that has no `data` would make `JSON.stringify` return
    // undefined, which `JSON.parse` can't read.
    const json = { data: JSON.parse(JSON.stringify(data ?? null), withGaps), errors };
    await route.fulfill({ response, json });
  });
  await storeGuest(page, brand, await getToken(page, guests.anna));
  await page.goto(`/${brand}`);
  const guest = createGuestActions(page);
  await guest.openTab('key');
  await expect(page.getByTestId('key-facilities')).toContainText('Swimming pool');
  await guest.openTab('bookings');
  await expect(page.getByTestId('booking-card')).toBeVisible();
  await guest.openTab('park');
  await expect(page.getByText('Heidehof').and(inReach(page)).first()).toBeVisible();
});

const atPark = { parkCode: 'PKA' };
const stay = { bookingReference: '41250001' };
const shop = { shopId: 7, facilityId: 'shop' };
const ben = { ...stay, title: 'Ben', index: 2, sequenceNumber: 2, totalCompanions: 3 };

/** Test ids of the buttons that a guest presses before the screen sends its query. */
type Steps = string[];
/**
 * Each key completes a test title, and its rows run one after another in the same page. What
 * follows the params in a row are the steps, so `CompleteOrder` has one and `BikeRental` three.
 */
const pages: Record<string, [route: string, params: object, ...Steps][]> = {
  'of a stay': [
    ['Account', {}],
    ['Reservation', stay],
    ['Accommodation', stay],
    ['TravelCompany', stay],
    ['TravelCompanyCompanion', { ...ben, isContactPerson: false }],
    ['ExtraDetail', { ...stay, productId: 'linen' }],
    ['Products', stay],
    ['KeyShare', { ...stay, showAllInCombi: false }],
    ['PinCode', stay],
  ],
  'of a park': [
    ['ContactAndInfo', atPark],
    ['AtThePark', atPark],
    ['InTheRegion', atPark],
    ['InTheRegionDetail', { ...atPark, id: 'zoo' }],
    ['Activities', atPark],
    ['ActivitiesDetail', { ...atPark, id: 'skyflyer', date: date(0) }],
    ['FoodAndDrinks', atPark],
    ['FoodAndDrinksDetail', { ...atPark, id: 'restaurant' }],
  ],
  'with something to order': [
    ['ProductOptions', { id: 101, categoryId: 1 }],
    ['CompleteOrder', shop, 'date-selector-button'],
    ['TableBooking', { ...atPark, restaurantId: '1' }, 'next-button', 'date-selector-button'],
    ['FacilityBooking', { ...atPark, reservationId: '1' }, 'next-button', 'date-selector-button'],
    [
      'BikeRental',
      { ...atPark, reservationId: '1' },
      `day-${date(1)}`,
      `day-${date(2)}`,
      'next-button',
    ],
  ],
};

for (const [kind, rows] of Object.entries(pages)) {
  test(`every screen ${kind} shows a retry button when nothing can be loaded`, async ({
    page,
    app,
    brand,
  }) => {
    const open = await exposeNavigation(page);
    await storeGuest(page, brand, await getToken(page));
    // Lets all queries fail, except those for the lists of parks and bookings. The remote
    // configuration can't be loaded either.
    await page.route(/graphql|sandbox\/config/, route =>
      /query (parks|reservations)\b/.test(route.request().postData() ?? '')
        ? route.fallback()
        : route.fulfill({ status: 500, json: {} }),
    );
    await page.goto(app);
    await createGuestActions(page).openTab('profile');
    const again = page.getByTestId('load-again').and(inReach(page));
    for (const [route, params, ...steps] of rows) {
      await open(route, params);
      // Several screens can hold the same test id, so this takes the last match in the page.
      for (const step of steps) await page.getByTestId(step).and(inReach(page)).last().click();
      await expect(again, route).toBeVisible();
      await open('BottomTabs', { screen: 'ProfileTab' });
      // Waits until the button is gone, so that the next row can't pass because of the button of
      // this one.
      await expect(again).toBeHidden();
    }
  });
}
