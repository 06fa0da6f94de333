/*
 * Runs one journey in which each part builds on the state that the previous part left: the
 * sign-in, the list of bookings, one booking's details, a reload and a lost connection.
 */
import { createGuestActions, guests } from './guestActions.ts';
import { expect, test } from './sandbox.ts';

/**
 * Tests the app from the first start to offline use, in two time zones. With `isQuick`, the guest
 * signs in during the introduction, and not on the Bookings tab.
 */
for (const [timezoneId, isQuick] of [
  ['Europe/Amsterdam', false],
  ['Pacific/Auckland', true],
] as const) {
  test.describe(`with the time zone ${timezoneId}`, () => {
    test.use({ timezoneId });

    test('a guest signs in and sees the booking, also after a restart and offline', {
      tag: '@orlimont',
    }, async ({ page, app, brand }) => {
      const guest = createGuestActions(page);
      // The brand decides which guest signs in and which park name the booking must show.
      const [who, park] =
        brand === 'tovema'
          ? ([guests.anna, 'Heidehof'] as const)
          : ([guests.finn, 'Orlimont Resort'] as const);
      await page.goto(app);
      if (isQuick) {
        await guest.signInAtFirstStart(who);
        await guest.leaveWelcome();
        // Only this path has to open the tab, because the other one signs in there.
        await guest.openTab('bookings');
      } else {
        await guest.leaveOnboarding();
        await guest.signIn(who);
        await guest.leaveWelcome();
      }

      const card = page.getByTestId('booking-card');
      await expect(card).toContainText(park);
      // Matches a period such as "05 June 2030 - 12 June 2030".
      await expect(card).toContainText(/\d{2} \w+.* - .* 20\d\d/);
      await card.click();
      await expect(page.getByTestId('booking-scroll-container')).toContainText(park);

      await page.reload();
      await guest.openTab('bookings');
      await expect(card).toContainText(park);

      // Goes offline only after the reload, which itself needs the network.
      await page.evaluate('device.set({ online: false })');
      await card.click();
      await expect(page.getByTestId('booking-scroll-container')).toContainText(park);
    });
  });
}
