import type { Page } from '@playwright/test';
import { heidehof } from '../sandbox/samples/parks/heidehof.ts';
import { getToken, store, storeGuest } from './deviceStorage.ts';
import {
  createGuestActions,
  getOpenedUrl,
  guests,
  swipeBy,
  waitUntilTappable,
} from './guestActions.ts';
import { expect, test } from './sandbox.ts';

/** Timeout for the first map of a test, which has to load its libraries and data. */
const FIRST_MAP = { timeout: 60_000 };

async function openMap(
  page: Page,
  brand: 'tovema' | 'orlimont',
  // Grants the location permission, because the system's prompt for it would cover the map.
  phone: Record<string, unknown> = { permissions: { location: 'granted' } },
) {
  const guest = brand === 'tovema' ? guests.anna : guests.finn;
  await storeGuest(page, brand, await getToken(page, guest));
  await page.goto(`/${brand}`);
  await page.evaluate(conditions => window.device.set(conditions), phone);
  await page.getByTestId('action-pad').getByTestId('map').click();
  await page.getByTestId('new-map').click();
  await expect(page.getByTestId('vector-map')).toBeVisible(FIRST_MAP);
  await expect(page.getByRole('status')).toHaveCount(0, FIRST_MAP);
}

/**
 * Taps a marker after its animation has ended. Taps at its position, because the map below the
 * marker handles the tap.
 */
async function tapMarker(page: Page, id: RegExp) {
  await waitUntilTappable(page);
  const body = page.getByTestId(id).locator('> div').first();
  let last = '';
  await expect(async () => {
    const place = await body.boundingBox();
    const isStill = JSON.stringify(place) === last;
    last = JSON.stringify(place);
    expect(isStill && Number(place?.width)).toBeGreaterThan(30);
  }).toPass();
  const { x, y, width, height } = JSON.parse(last);
  await page.touchscreen.tap(x + width / 2, y + height / 2);
}

test('a guest finds the accommodation and other places on the map', {
  tag: ['@orlimont', '@tablet'],
}, async ({ page, brand }) => {
  await openMap(page, brand);
  // Swipes near the right edge of the screen, where no button covers the map.
  const house = page.getByTestId(/^marker-acco_mine/);
  const start = await house.boundingBox();
  const right = (page.viewportSize()?.width ?? 0) - 30;
  await swipeBy(page, { x: right, y: 200 }, [0, 60]);
  await expect.poll(async () => (await house.boundingBox())?.y).toBeGreaterThan(start?.y ?? 0);

  const card = page.getByTestId('callout');
  await tapMarker(page, /^marker-acco_mine/);
  await expect(card.getByText(brand === 'tovema' ? /12$/ : /21$/).first()).toBeInViewport();

  await page.getByRole('button', { name: 'Waste' }).click();
  await tapMarker(page, brand === 'tovema' ? /^marker-facility_F5/ : /^marker-facility_O13/);
  await expect(card.getByText('Glass')).toBeInViewport();
});

test('markers can be selected with the keyboard', async ({ page, brand }) => {
  await openMap(page, brand);
  const pool = page.getByRole('button', { name: 'Swimming pool' });
  const kids = page.getByRole('button', { name: 'Kids' });
  await pool.press('Enter');
  await expect(page.getByTestId('callout').getByText('Swimming pool')).toBeInViewport();
  // Hides the category of the selected marker and shows it again. This must deselect the marker.
  await kids.press('Enter');
  await kids.press('Enter');
  await expect(pool).toHaveAttribute('aria-pressed', 'false');

  const place = await kids.boundingBox();
  await page.getByTestId('open-map-search').click();
  const field = page.getByTestId('map-search-field');
  await expect(field).toBeFocused();
  // The search hides the buttons of the categories. A tap at their position must reach the map, and
  // close the search.
  await page.touchscreen.tap(Number(place?.x) + 20, Number(place?.y) + 20);
  await expect(field).toBeHidden();
  await expect(kids).toHaveAttribute('aria-pressed', 'false');

  await page.getByTestId('open-map-search').click();
  await page.evaluate(() => window.device.back());
  await expect(field).toBeHidden();
  await expect(kids).toBeVisible();
});

test('the map prompts for the location permission and then shows the guest’s position', async ({
  page,
  brand,
}) => {
  await openMap(page, brand, { location: { latitude: 52.1, longitude: 5.6 } });
  await page.getByRole('button', { name: 'Allow', exact: true }).click();
  const place = page.getByTestId('user-location');
  await expect(place).toBeVisible();
  // Moves the map away, and then presses the button that centres it on the guest's position.
  const { width = 0, height = 0 } = page.viewportSize() ?? {};
  await swipeBy(page, { x: width - 80, y: 200 }, [-200, 0]);
  await page.getByTestId('map-location').click();
  const isInTheMiddle = async () => {
    const box = await place.boundingBox();
    if (!box) return false;
    const [x, y] = [box.x + box.width / 2, box.y + box.height / 2];
    return Math.hypot(x - width / 2, y - height / 2) < 5;
  };
  await expect.poll(isInTheMiddle).toBe(true);
  const seenFromAbove = page.waitForRequest(/satellite\/style\.json/);
  await page.getByTestId('map-map-style').click();
  await seenFromAbove;
});

test('the map search finds a restaurant when the text has a typo', async ({
  page,
  brand,
  sandbox,
}) => {
  await openMap(page, brand);
  await page.getByTestId('open-map-search').click();
  await page.getByTestId('map-search-field').fill('restorant ');
  // Repeats the tap, because the map may still be moving to the search result.
  await expect(async () => {
    await tapMarker(page, /^marker-facility_F3/);
    const card = page.getByTestId('callout').getByText('De Hoeve');
    await expect(card).toBeInViewport({ timeout: 2000 });
  }).toPass();
  await expect
    .poll(async () => (await sandbox.log()).find(({ name }) => name === 'map_marker_tap')?.params)
    .toMatchObject({ park: 'PKA', search_string: 'restorant' });
  const card = page.getByTestId('callout').filter({ hasText: 'De Hoeve' });
  await expect(card).toContainText(/Open|Closed/);
  await card.getByRole('button', { name: 'Details' }).click();
  await expect(page.getByTestId('food-menu').first()).toBeVisible();
});

test('each of the guest’s accommodations has a marker that opens its own screen', async ({
  page,
  brand,
}) => {
  await storeGuest(page, brand, await getToken(page, guests.carla));
  await store(page, brand, { selectedPark: 'PKA', map_selected_map_type: 'interactive' });
  await page.goto(`/${brand}`);
  await page.evaluate(() => window.device.set({ permissions: { location: 'granted' } }));
  await createGuestActions(page).openTab('park');
  await page.getByTestId('parkmap').click();
  await expect(page.getByTestId('vector-map')).toBeVisible(FIRST_MAP);
  await expect(page.getByRole('status')).toHaveCount(0, FIRST_MAP);
  // Carla's accommodations at other parks must not be on this map.
  await expect(page.getByTestId(/^marker-acco_mine/)).toHaveCount(3);
  await tapMarker(page, /^marker-acco_mine-42/);
  const card = page.getByTestId('callout').filter({ hasText: '42' });
  await card.getByRole('button', { name: 'Details' }).click();
  // Checks that these are the details of accommodation 42, the only one with an image of a lake.
  await expect(page.locator('img[src*=lake]:not([inert] *)').first()).toBeVisible();
});

test('the map shows a retry button when its facilities can’t be loaded', async ({
  page,
  brand,
}) => {
  const press = Promise.withResolvers<void>();
  let isBack = false;
  await page.route('**/park/graphql', async route => {
    if (!route.request().postData()?.includes('facilities(')) return route.fallback();
    if (!isBack) return route.fulfill({ status: 500, json: {} });
    // Delays the response until the test has pressed the retry button. Otherwise, the app could
    // load the facilities by itself and hide the button before the test presses it.
    await press.promise;
    await route.fallback();
  });
  await openMap(page, brand);
  await expect(page.getByTestId(/^marker-acco_mine/)).toBeVisible();
  const again = page.getByTestId('load-again');
  await expect(again).toBeVisible();
  isBack = true;
  await again.click();
  press.resolve();
  await expect(page.getByTestId(/^marker-facility_F3/)).toBeAttached();
});

test('the map still shows its markers when some of its tiles can’t be loaded', async ({
  page,
  brand,
}) => {
  await page.route('**/style.json*', async route => {
    const style = await (await route.fetch()).json();
    style.sources.photo = { type: 'raster', tiles: ['https://tiles.test/{z}/{x}/{y}'] };
    style.layers.push({ id: 'photo', type: 'raster', source: 'photo' });
    await route.fulfill({ json: style });
  });
  let tiles = 0;
  await page.route('https://tiles.test/**', async route => {
    if (tiles++ === 0) await route.fulfill({ status: 500 });
  });
  await openMap(page, brand);
  expect(tiles).toBeGreaterThan(1);
  await expect(page.getByTestId('load-again')).toBeHidden();
  await tapMarker(page, /^marker-acco_mine/);
  const card = page.getByTestId('callout').first();
  await expect(card).toBeInViewport({ ratio: 1 });
  // Swipes the card away, which must also deselect the marker. Otherwise, the next tap on the
  // marker would only deselect it, and not show the card again.
  const { x = 0, y = 0 } = (await card.boundingBox()) ?? {};
  await swipeBy(page, { x: x + 150, y: y + 40 }, [0, 140]);
  await expect(card).not.toBeInViewport();
  const house = page.getByRole('button', { name: 'Your accommodation' });
  await expect(house).toHaveAttribute('aria-pressed', 'false');
});

test('the app remembers the selected type of map, and shows directions to an accommodation', async ({
  page,
  brand,
}) => {
  await storeGuest(page, brand, await getToken(page, guests.anna));
  await page.goto(`/${brand}`);
  const map = page.getByTestId('action-pad').getByTestId('map');
  await map.click();
  const plan = /_Plat\.pdf/;
  await page.route(plan, route => route.abort());
  await page.getByTestId('old-map').click();
  const again = page.getByTestId('load-again');
  await expect(again).toBeVisible();
  await page.unroute(plan);
  await createGuestActions(page).comeBack();
  await expect(again).toBeHidden();
  await expect(page.getByTestId('route')).toBeVisible();
  await page.getByTestId('route').click();
  const number = page.getByRole('dialog').getByRole('textbox');
  await expect(number).toHaveValue('12');
  // Asks for directions to an accommodation that isn't the guest's own.
  await number.fill('15');
  expect(
    await getOpenedUrl(page, page.getByRole('button', { name: 'Directions', exact: true })),
  ).toMatch(/^https:\/\/maps\.google\.com\/\?q=52\.\d+,5\.\d+\(.*15\)/);
  await page.reload();
  await map.click();
  await expect(page.getByTestId('route')).toBeVisible();
});

test('directions lead to the guest’s pitch, not to the holiday home with the same number', async ({
  page,
  brand,
  sandbox,
}) => {
  // Marks the pitch as chosen by the guest, because the app then shows its number even before the
  // arrival.
  await sandbox.state({ bookings: { '41250002': { unitCodeIsPreference: true } } });
  const pitch = heidehof().units.find(
    ({ houseNumber, unitTypeIndicator }) => houseNumber === '12' && unitTypeIndicator === 'CAMPING',
  );
  await storeGuest(page, brand, await getToken(page, guests.bob));
  await page.goto(`/${brand}`);
  const route = page
    .context()
    .waitForEvent('request', request => request.url().startsWith('https://maps.google.com/'));
  await page.getByTestId('route-to-accommodation').click();
  expect((await route).url()).toContain(`?q=${pitch?.lat},${pitch?.lon}(`);
});

test('a guest selects a park on the map of its country', async ({ page, brand, sandbox }) => {
  await store(page, brand, { launchedBefore: 'true', onboarded: 'true', selectedPark: 'PKA' });
  await page.goto(`/${brand}`);
  await createGuestActions(page).openTab('park');
  await page.getByTestId('select-park').click();
  await page.getByTestId('parkselector-mode').click();
  await page.getByRole('button', { name: 'Netherlands' }).press('Enter', FIRST_MAP);
  await page.getByRole('button', { name: 'Heidehof' }).press('Enter');
  await expect(page.getByRole('button', { name: 'Choose this park' })).toBeVisible();
  // Selecting a second park must replace the card of the first one.
  await page.getByRole('button', { name: 'Hof Münster' }).press('Enter');
  await expect(page.getByText('Cycle routes from the front door').first()).toBeVisible();
  await page.getByRole('button', { name: 'Choose this park' }).click();
  await expect(page.getByRole('heading', { name: 'Hof Münster' })).toBeVisible();
  const tapped = (await sandbox.log()).filter(({ name }) => name === 'parkselector_marker_tap');
  expect(tapped.map(({ params }) => params?.type)).toEqual([
    'country',
    'park_marker',
    'park_marker',
  ]);
});

test('the parks map stays in place when it is touched while loading', async ({ page, brand }) => {
  await page.route(/land\.json/, () => {});
  await store(page, brand, { launchedBefore: 'true', onboarded: 'true', selectedPark: 'PKA' });
  await page.goto(`/${brand}`);
  await createGuestActions(page).openTab('park');
  await page.getByTestId('select-park').click();
  await page.getByTestId('parkselector-mode').click();
  const country = page.getByTestId('marker-nl');
  await expect(country).toBeVisible(FIRST_MAP);
  const start = await country.boundingBox();
  await swipeBy(page, { x: 300, y: 400 }, [-100, 100]);
  // Waits for half a second. A map that follows the finger would have moved by then.
  await page.waitForTimeout(500);
  expect(await country.boundingBox()).toEqual(start);
  // The loader must not cover the button that switches to the list.
  await page.getByTestId('parkselector-mode').click();
  await expect(country).toBeHidden();
});

test('the map never shows another park while the guest’s own one loads', {
  tag: '@orlimont',
}, async ({ page, brand, sandbox }) => {
  const [guest, own, place] =
    brand === 'tovema'
      ? ([guests.anna, 'PKA', '52.1,5.6'] as const)
      : ([guests.finn, 'ORX', '52.05,5.3'] as const);
  await sandbox.state({ parks: { PKB: { interactiveMapEnabled: true } } });
  await page.route('**/park/graphql', async route => {
    const { query, variables } = route.request().postDataJSON();
    if (!query.includes('park(') || variables.parkCode !== own) await route.fallback();
  });
  await storeGuest(page, brand, await getToken(page, guest));
  await store(page, brand, { selectedPark: 'PKB', map_selected_map_type: 'interactive' });
  await page.goto(`/${brand}`);
  const way = await getOpenedUrl(page, page.getByTestId('route-to-accommodation'));
  expect(way).toContain(`?q=${place}`);
  const plan = page.waitForRequest(request => request.url().includes(`${own}_Plat.pdf`));
  await page.getByTestId('action-pad').getByTestId('map').click();
  await plan;
});
