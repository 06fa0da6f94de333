/*
 * Follows the links on the screens about a park and its surroundings, and checks the address
 * behind each one. The tests prepare the phone's storage, load the app and tap through to a
 * screen; `getOpenedUrl` then yields the address for an assertion. The last test also covers
 * moving through a facility's programme and going back.
 */
import { getToken, store, storeGuest } from './deviceStorage.ts';
import { createGuestActions, getOpenedUrl } from './guestActions.ts';
import { expect, test } from './sandbox.ts';

test('a sight links to its tickets, its website and directions', async ({ page, app, brand }) => {
  await storeGuest(page, brand, await getToken(page));
  await page.goto(app);
  await page.getByTestId('start-scroll').getByTestId('show-all-region').click();
  await page.getByRole('button', { name: 'Veldrode treetop walk' }).click();
  // `last` picks one element when several links share the name, which Playwright would otherwise
  // reject as ambiguous.
  const behind = (name: string) => getOpenedUrl(page, page.getByRole('link', { name }).last());
  expect(await behind('Buy tickets')).toBe('https://tickets.treetopwalk.example/heidehof');
  expect(await behind('Website')).toBe('https://www.treetopwalk.example');
  // Decodes first, so that `Bosweg%2014%20Veldrode` matches the pattern with plain spaces.
  expect(decodeURIComponent(await behind('Directions'))).toMatch(/\?q=Bosweg 14 Veldrode$/);
});

test('offers of other companies open their websites', async ({ page, app, brand }) => {
  await storeGuest(page, brand, await getToken(page));
  await store(page, brand, { selectedPark: 'PKB' });
  await page.goto(app);
  const behind = (name: string) => getOpenedUrl(page, page.getByText(name).last());
  const start = page.getByTestId('start-scroll');
  expect(await getOpenedUrl(page, start.getByTestId('groceries'))).toMatch(/groceries$/);
  await start.getByTestId('fun-and-entertainment').click();
  expect(await behind('Book a court')).toMatch(/courts$/);
});

test('a facility shows its activities, and a restaurant offers a reservation', async ({
  page,
  app,
  brand,
}) => {
  await store(page, brand, { launchedBefore: 'true', onboarded: 'true', selectedPark: 'PKA' });
  await page.goto(app);
  await createGuestActions(page).openTab('park');
  await page.getByTestId('facilities').click();
  expect(await getOpenedUrl(page, page.getByText('Rent bicycles'))).toMatch(/bicycles$/);
  await page.getByRole('button', { name: 'Playground North' }).click();
  const programme = page.getByTestId('activity-scroll').first();
  await expect(programme).toContainText('Campfire stories');
  // Must follow the positive check, because it would also pass on a list that hasn't loaded yet.
  await expect(programme).not.toContainText('Splash hour');
  // Shows the activities of tomorrow, because there are more than today. The guest must be able to
  // scroll to the second activity.
  await page.getByTestId('forward-day').click();
  // Leaves out activities inside an inert container, so that index 1 is the second of those that
  // the guest can reach.
  const second = page.locator('[data-testid=activity]:not([inert] *)').nth(1);
  await page.mouse.wheel(0, 5000);
  await expect(second).toBeInViewport({ ratio: 0.9 });
  await page.evaluate(() => window.device.back());
  await page.getByRole('button', { name: 'Restaurant De Hoeve' }).click();
  await page.getByRole('button', { name: 'Book', exact: true }).click();
  await expect(page.getByRole('button', { name: 'Adults More' })).toBeVisible();
});
