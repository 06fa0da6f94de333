import { getToken, store, storeGuest } from './deviceStorage.ts';
import { createGuestActions, guests } from './guestActions.ts';
import { expect, test } from './sandbox.ts';

test('the first start prompts for the location and shows the result in the Profile tab @orlimont @tablet', async ({
  page,
  app,
  brand,
}) => {
  // Tovema's app uses the location even while it is closed, to check guests in on arrival. So it
  // asks for a wider permission than Orlimont's app.
  const isTovema = brand === 'tovema';
  await page.goto(app);
  await page.getByText('Skip', { exact: true }).click();
  await expect(page.getByTestId('login')).toBeVisible();
  // Rotates the phone twice. Afterwards, the app must still show the same slide of the
  // introduction.
  const { width = 0, height = 0 } = page.viewportSize() ?? {};
  await page.setViewportSize({ width: height, height: width });
  await page.setViewportSize({ width, height });
  await page.getByTestId('next-slide-button').click();
  const explanation = page.getByText('even while the app is closed');
  await expect(explanation).toHaveCount(isTovema ? 1 : 0);
  await page.getByTestId('location').click();
  await page.getByTestId('ask-for-location').click();
  await expect(explanation).toHaveCount(isTovema ? 2 : 0);
  const allow = isTovema ? 'Always allow' : 'Allow';
  await page.getByRole('button', { name: allow, exact: true }).click();
  const end = page.getByTestId('close-onboarding');
  await end.click({ trial: true });
  const box = await end.boundingBox();
  if (!box) throw new Error('The button is not visible');
  // The first tap closes the introduction. The second one must not press the tab that appears at
  // the same position.
  for (let tap = 1; tap <= 2; tap++) {
    await page.touchscreen.tap(box.x + 0.7 * box.width, box.y + box.height / 2);
  }
  await expect(page.getByTestId('start-tab')).toHaveAttribute('aria-current', 'page');
  await page.getByTestId('profile-tab').click();
  const level = isTovema ? 'Always' : 'While using the app';
  await expect(page.getByText(level, { exact: true })).toBeVisible();
});

test('a camping guest is checked in once on entering the park', async ({
  page,
  app,
  brand,
  sandbox,
}) => {
  const now = Math.floor(Date.now() / 1000);
  const today = { arrivalDate: now, accommodationReadyDateTime: now - 60 };
  await sandbox.state({ bookings: { 41250002: today } });
  await storeGuest(page, brand, await getToken(page, guests.bob));
  // Gives Bob a shared key to his parents' accommodation, too. The app must still check him in at
  // his own pitch.
  const parents = { bookingReference: '41250001', arrivalDate: now, departureDate: now + 345_600 };
  await store(page, brand, { meta_reservations: JSON.stringify([parents]) });
  await page.goto(app);
  await page.evaluate(() =>
    window.device.set({ permissions: { location: 'granted', backgroundLocation: 'granted' } }),
  );
  await createGuestActions(page).comeBack();
  const reports = async () => (await sandbox.log()).map(({ name, operation }) => name ?? operation);
  await expect.poll(reports).toContain('geofence_add');

  // Removes the permission to use the location in the background, and grants it again. In between,
  // the phone can't notice when the guest arrives.
  const level = async () =>
    (await sandbox.log()).findLast(({ name }) => name === 'location_permission')?.params?.value;
  for (const [given, known] of [
    ['blocked', 'when_in_use'],
    ['granted', 'always'],
  ]) {
    await page.evaluate(
      answer => window.device.set({ permissions: { backgroundLocation: answer } }),
      given,
    );
    await createGuestActions(page).comeBack();
    await expect.poll(level).toBe(known);
  }

  const atThePark = () => window.device.set({ location: { latitude: 52.1005, longitude: 5.6005 } });
  await page.evaluate(atThePark);
  await expect(page.getByRole('alert')).toContainText('Welcome to Heidehof');
  await expect.poll(reports).toContain('checkin_complete');

  // The guest leaves the park and comes back. The app must not count this as a second arrival.
  await page.evaluate(() => window.device.set({ location: { latitude: 52, longitude: 5 } }));
  await page.evaluate(atThePark);
  expect((await reports()).filter(name => name === 'geofence_enter')).toHaveLength(1);
});

test('the location screen asks the guest to turn on location services first', async ({
  page,
  app,
  brand,
}) => {
  await storeGuest(page, brand, await getToken(page));
  await page.goto(app);
  await page.evaluate(() => window.device.set({ location: null }));
  await page.getByTestId('profile-tab').click();
  const row = page.getByText('Location', { exact: true });
  await row.click();
  await expect(page.getByText('Location is turned off')).toBeVisible();
  await page.evaluate(() => window.device.back());
  await expect(page.getByText('Location is turned off')).toBeHidden();
  await row.click();
  await page.getByText('Open settings').click();
  const settings = page.getByRole('dialog', { name: 'Settings' });
  await settings.getByLabel('The phone’s location').check();
  await settings.getByRole('button', { name: 'Back to the app' }).click();
  await expect(page.getByText('Location is turned off')).toBeHidden();
  await expect(page.getByText('Can the app use your location?')).toBeVisible();

  // The guest has denied the permission for good, so the system shows no prompt any more. The
  // button on this screen must open the phone's settings instead.
  await page.evaluate(() =>
    window.device.set({ permissions: { location: 'blocked', backgroundLocation: 'blocked' } }),
  );
  await page.getByTestId('change-location').click();
  await expect(async () => {
    // The app opens the settings only if the permission is denied so quickly that the phone can't
    // have shown a prompt. On a busy computer, this can take too long, so the test taps the button
    // again.
    if (!(await settings.isVisible())) await page.getByTestId('ask-for-location').click();
    await expect(settings).toBeVisible({ timeout: 3000 });
  }).toPass();
});

test('when a booking was added, the welcome screen shows it instead of the current booking', async ({
  page,
  app,
  brand,
}) => {
  const known = ['41250011', '41250012', '41250014', '41250015', '41250016'];
  await storeGuest(page, brand, await getToken(page, guests.carla));
  await store(page, brand, { known_bookings: JSON.stringify(known) });
  await page.goto(app);
  await expect(page.getByText('Your booking at Hof Münster is in the app.')).toBeVisible();
  // Waits for the card of the booking, which slides in from below when the park's image has loaded.
  await expect(page.getByTestId('booking-card').last()).toBeInViewport({ ratio: 0.9 });
  await createGuestActions(page).leaveWelcome();
});
