/*
 * Follows a guest from the start screen to a restaurant and its menu, with data that could make
 * the app show the wrong thing: another selected park, different opening hours on later days, and
 * two categories with the same name. Both tests prepare the sandbox and the stored guest before
 * the app starts.
 */
import { heidehof } from '../sandbox/samples/parks/heidehof.ts';
import { getToken, store, storeGuest } from './deviceStorage.ts';
import { expect, test } from './sandbox.ts';

test('a guest opens a restaurant and reads its menu', { tag: ['@tablet'] }, async ({
  page,
  brand,
  app,
  sandbox,
}) => {
  const { facilities } = heidehof();
  const hours = facilities.find(({ id }) => id === 'F3')?.openingHours ?? [];
  // Changes the objects inside `facilities` directly, so this must happen before they go to the
  // sandbox. The first date keeps its closing time, shown as 10:00 PM, and other dates get 8:00
  // PM. Seeing 8:00 PM would mean that the app shows the wrong day.
  for (const later of hours.filter(({ date }) => date !== hours[0]?.date))
    later.endTime = '20:00:00';
  // The guest stays at the park PKA, but has selected PKB, which is in Denmark. The app must show
  // the restaurants and prices of PKA.
  await sandbox.state({ parks: { PKA: { facilities }, PKB: { address: { country: 'DK' } } } });
  await storeGuest(page, brand, await getToken(page));
  await store(page, brand, { selectedPark: 'PKB' });
  await page.goto(app);
  await page.getByText('Food and drinks').filter({ visible: true }).first().click();
  const restaurant = page.getByRole('button', { name: 'Restaurant De Hoeve' });
  await expect(restaurant).toContainText('5:00 PM - 10:00 PM');
  await expect(restaurant).not.toContainText('8:00 PM');
  await restaurant.click();
  await page.getByTestId('food-menu').filter({ hasText: 'Dinner' }).click();
  await expect(page.getByText('Pumpkin soup')).toBeVisible();
  await page.getByRole('tab', { name: 'Mains' }).click();
  await expect(page.getByText('€21.50')).toBeVisible();
  // The restaurant behind the menu can have a close button too, so the last visible one is used.
  await page.getByTestId('close').filter({ visible: true }).last().click();
  await expect(page.getByTestId('food-menu').first()).toBeVisible();
});

test('a menu shows all its categories, even when two have the same name', async ({
  page,
  brand,
  app,
  sandbox,
}) => {
  const fish = (title: string) => ({
    title: 'Fish of the day',
    subCategories: [{ title: 'From the sea', courses: [{ title }] }],
  });
  const data = [{ name: 'Lunch', mainCategories: [fish('Herring'), fish('Trout')] }];
  await sandbox.next({ operation: 'facilityMenus', data });
  await storeGuest(page, brand, await getToken(page));
  await page.goto(app);
  await page.getByText('Food and drinks').filter({ visible: true }).first().click();
  await page.getByText('Restaurant De Hoeve').filter({ visible: true }).click();
  await page.getByTestId('food-menu').click();
  const pages = page.getByRole('tab', { name: 'Fish of the day' });
  await expect(pages.first().getByText('Fish of the day').first()).toHaveCSS(
    'text-transform',
    'none',
  );
  // Both tabs have the same name, so only the course tells them apart. If the app mixed them up,
  // this tap would lead to Herring instead of Trout.
  await pages.last().click();
  await expect(page.getByText('Trout')).toBeInViewport();
});
