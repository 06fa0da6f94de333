import { guestOf, guests } from './guest.ts';
import { expect, test } from './sandbox.ts';
import { getToken, storeGuest } from './stored.ts';

test('a guest finds the reception, and answers without asking there', {
  tag: ['@orlimont', '@tablet'],
}, async ({ page, app, brand, sandbox }) => {
  const guest = brand === 'tovema' ? guests.anna : guests.finn;
  await storeGuest(page, brand, await getToken(page, guest));
  await page.goto(app);
  await guestOf(page).openTab('bookings');
  await page.getByTestId('booking-card').first().click();
  await page.getByRole('button', { name: 'Contact reception' }).click();
  const contact = page.getByTestId('contact-scroll');
  await expect(contact).toContainText('Today');
  await contact.getByRole('button', { name: 'Call us' }).click();
  await contact.getByRole('button', { name: 'Good to know' }).click();
  await page.getByRole('button', { name: 'Pets' }).click();
  await expect(page.getByText('Your dog is welcome')).toBeVisible();

  const reports = async () => (await sandbox.log()).map(({ name }) => name);
  await expect
    .poll(reports)
    .toEqual(expect.arrayContaining(['/frontdesk', 'contact_call', 'show_activity']));
  await page.getByTestId('close').last().click();
  await page.getByTestId('close').last().click();
  await page.getByTestId('close').last().click();
  await expect(contact).toBeHidden();
});
