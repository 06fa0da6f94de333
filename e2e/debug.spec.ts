import { getToken, storeGuest } from './deviceStorage.ts';
import { createGuestActions, guests } from './guestActions.ts';
import { expect, test } from './sandbox.ts';

test('five taps on the version show the debug menu, which contains no access token @orlimont @tablet', async ({
  page,
  app,
  brand,
}) => {
  const guest = brand === 'orlimont' ? guests.finn : guests.anna;
  const token = await getToken(page, guest);
  await storeGuest(page, brand, token);
  await page.goto(app);
  await page.getByTestId('profile-tab').click();
  const version = page.getByTestId('version-number').getByText(/^v\./);
  for (let press = 1; press <= 4; press++) await version.click();
  await expect(page.getByTestId('debug-menu')).toBeHidden();
  await version.click();
  await page.getByTestId('debug-menu').click();

  const menu = page.getByRole('dialog', { name: 'Debug menu' });
  await expect(menu.getByText(/^Upcoming reservation: \d+$/)).toBeVisible();
  await expect(menu.getByText('Mutations', { exact: true })).toBeHidden();
  await page.getByTestId('debug-other').click();
  await expect(menu.getByText('Is Logged In: yes')).toBeVisible();
  await menu.getByText('Post identification message').click();
  expect(await menu.innerText()).not.toContain(token.accessToken);

  await page.getByTestId('debug-cleanup').click();
  // The debug menu has added one message, and the app has added a welcome message. Finn, the guest
  // of Orlimont, also has a message about his proof of identity, because he has checked in.
  const count = brand === 'orlimont' ? 3 : 2;
  const messages = menu.getByText(`Notifications (${count} saved on this device)`);
  await expect(messages).toBeVisible();
  await menu.getByText('Delete all notifications').click();
  await page.getByText('Delete', { exact: true }).click();
  // Checks the deletion immediately, because the app can create new messages for the bookings at
  // any time.
  await expect(messages).toBeHidden();

  await page.getByTestId('debug-hidden').click();
  await menu.getByText('With credit', { exact: true }).click();
  await expect(page.getByText('Your credit will be refunded', { exact: false })).toBeVisible();
});

test('shaking the phone on the map opens the map’s debug tools when they are enabled', async ({
  page,
  app,
  brand,
}) => {
  await storeGuest(page, brand, await getToken(page, guests.anna));
  await page.goto(app);
  await createGuestActions(page).openHiddenPages();
  await page.getByText('Enable map shake menu').click();
  await page.evaluate(() => window.device.set({ permissions: { location: 'granted' } }));
  await page.getByText('Open interactive map').click();
  await expect(page.getByRole('heading', { name: 'Park map' })).toBeVisible();
  await page.evaluate(() => window.device.shake());
  const tools = page.getByRole('dialog', { name: 'Map configurator' });
  await tools.getByRole('textbox').fill('100');
  await tools.getByText('Move accommodation').click();
  await expect(page.getByTestId('marker-acco_mine-100')).toBeAttached();
});
