import { guestOf, guests } from './guest.ts';
import { expect, test } from './sandbox.ts';
import { getToken, storeGuest } from './stored.ts';

test('bookings that can’t be loaded are not taken for none', { tag: '@orlimont' }, async ({
  page,
  app,
  brand,
  sandbox,
}) => {
  await storeGuest(page, brand, await getToken(page, guests.anna));
  await sandbox.next({ operation: 'reservations', status: 500, times: 3 });
  await page.goto(app);
  await guestOf(page).openTab('bookings');
  await expect(page.getByText('We couldn’t load this')).toBeVisible({ timeout: 20_000 });
  await expect(page.getByTestId('add-reservation')).toBeHidden();
  await page.getByTestId('load-again').click();
  await expect(page.getByTestId('booking-card')).toBeVisible();
});

test('a booking that can’t be loaded shows what the list knows of it, in every language', async ({
  page,
  app,
  brand,
  sandbox,
}) => {
  await storeGuest(page, brand, await getToken(page, guests.anna));
  await sandbox.next({ operation: 'reservation', status: 500, times: 99 });
  await page.goto(app);
  const guest = guestOf(page);
  await guest.openTab('bookings');
  const card = page.getByTestId('booking-card');
  await expect(card).toContainText('Heidehof');

  await sandbox.next({ operation: 'reservations', status: 500, times: 99 });
  await guest.openTab('profile');
  await page.getByText('English').click();
  await page.getByRole('dialog').getByText('Deutsch').click();
  await guest.openTab('bookings');
  await expect(card).toContainText('Heidehof');
});
