/*
 * Tests the shop from the choice of products to the return from the payment. The `shop` fixture
 * signs in a guest of the current brand, starts the app and offers the steps that several tests
 * share. The tests add products first and fill in the order form afterwards, because that form is
 * reached through the cart. What the app has sent is checked in the log of the sandbox, and a
 * payment that ends after a restart is simulated by loading the app with the link that leads back
 * to it.
 */
import type { Page } from '@playwright/test';
import { getToken, store, storeGuest } from './deviceStorage.ts';
import { exposeNavigation, guests } from './guestActions.ts';
import { expect, test as inSandbox, type LogEntry } from './sandbox.ts';

interface Shop {
  /**
   * Opens the categories of the shop directly by their route, without the way through the tabs.
   */
  enter(): Promise<void>;
  /** Opens the cart, fills in the order form and stops before the order button. */
  fillInOrder(): Promise<void>;
}

/**
 * A test that asks for `shop` starts with a signed-in guest and a loaded app. The test about a
 * missing park doesn't ask for it, and so prepares the storage itself.
 */
const test = inSandbox.extend<{ shop: Shop }>({
  async shop({ page, app, brand }, use) {
    const isMain = brand === 'tovema';
    const open = await exposeNavigation(page);
    // The guest has to be stored before the app is loaded, so that it starts signed in. The brand
    // decides the guest here and the shop below, so the two choices belong together.
    await storeGuest(page, brand, await getToken(page, isMain ? guests.anna : guests.finn));
    await page.goto(app);
    await use({
      enter: () =>
        open(
          'ProductCategories',
          isMain ? { shopId: 7, facilityId: 'F3' } : { shopId: 8, facilityId: 'O3' },
        ),
      async fillInOrder() {
        await page.getByTestId('go-to-cart').click();
        await page.getByTestId('complete-order').click();
        // A time tomorrow is still ahead, at whatever hour the test runs.
        await page.getByTestId('date-selector-button').filter({ hasText: 'Tomorrow' }).click();
        await page.getByTestId('time-selector-button').first().click();
        await page.getByTestId('name-input').fill('Anna de Vries');
        await page.getByTestId('phone-input').fill('+31 6 1234 5678');
        await page.getByTestId('email-input').fill('anna@example.org');
        await page.getByTestId('accommodation-input').fill('12');
        await page.getByTestId('order-terms').click();
      },
    });
  },
});

/**
 * Suits products that need no choice of options. The name may be a part of the text, but it must
 * match a single product, because Playwright refuses to click when it finds several.
 */
const add = async (page: Page, product: string) => {
  await page.getByTestId('product').filter({ hasText: product }).click();
  await page.getByTestId('add-to-cart').click();
};
/**
 * Also contains orders whose response never reached the app, because the sandbox logs what it
 * receives.
 */
const ordersOf = (log: LogEntry[]) => log.filter(({ operation }) => operation === 'shopPostOrder');

test('a guest orders in the shop, pays and returns to the app @orlimont @tablet', async ({
  page,
  context,
  brand,
  sandbox,
  shop,
}) => {
  await shop.enter();
  await add(page, 'Bread rolls');
  await page.getByRole('tab', { name: 'Hot food' }).click();
  await page.getByTestId('product').filter({ hasText: 'Pizza Margherita' }).click();
  await expect(page.getByTestId('add-to-cart')).toHaveText('Add (€11.50)');
  // The button already shows the basic price, but a size is required first.
  await expect(page.getByTestId('add-to-cart')).toBeDisabled();
  await page.getByText('Large, 40 cm').click();
  await page.getByText('Mushrooms').click();
  await page.getByText('Double mozzarella').click();
  // Removes this extra again with a second click.
  await page.getByText('Double mozzarella').click();
  // The large size and the mushrooms add €4.50 to €11.50. The extra that was removed must not
  // count any more.
  await expect(page.getByTestId('add-to-cart')).toHaveText('Add (€16.00)');
  await page.getByTestId('add-to-cart').click();

  await page.getByTestId('go-to-cart').click();
  await page.getByTestId('cart-line').filter({ hasText: 'Bread rolls' }).click();
  await page.getByTestId('plus').click();
  await page.getByTestId('save-quantity').click();
  // Two portions of bread rolls at €2.40 and the pizza at €16.00 make €20.80.
  await expect(page.getByTestId('cart-total')).toHaveText('€20.80');
  await page.getByTestId('close').filter({ visible: true }).last().click();

  await shop.fillInOrder();
  const delivers = brand === 'tovema';
  if (delivers) {
    await page.getByTestId('method-deliver').click();
    // Pickup and delivery have separate hours, so the time is chosen again after the switch.
    await page.getByTestId('time-selector-button').first().click();
  }
  // Delivery adds €2.50 to the €20.80 of the cart.
  await expect(page.getByTestId('order-total')).toHaveText(delivers ? '€23.30' : '€20.80');
  // Starts to wait before the click and without `await`. Otherwise the payment page could open
  // before anything listens for it.
  const opened = context.waitForEvent('page');
  await page.getByTestId('order').click();
  await (await opened).getByRole('button', { name: /^Pay/ }).click();

  await expect(page.getByText('Thank you for your order')).toBeVisible();
  await expect(
    page.getByText(delivers ? /^Order 7001 .* Delivery: / : /from De Moestuin/),
  ).toBeVisible();
  // The back button must skip the order form, because the order is already paid.
  await page.evaluate(() => window.device.back());
  await expect(page.getByTestId(/^food-and-drinks-/).first()).toBeVisible();
  await page.evaluate(() => window.device.back());
  await page.getByTestId('notifications').click();
  await page.getByTestId('notifications-item').first().click();
  // The order number starts with 7 or 8, depending on the shop of the brand.
  await expect(page.getByText(/[78]001/).last()).toBeVisible();

  const log = await sandbox.log();
  const [order] = ordersOf(log);
  // `toMatchObject` ignores additional fields of the order, but the list of rows must have exactly
  // these two entries.
  expect(order?.variables?.order).toMatchObject({
    customer: {
      email: 'anna@example.org',
      reference: '12',
      billingAddress: { firstName: 'Anna de Vries', mobile: '+31 6 1234 5678' },
    },
    orderRows: [
      { count: 2, productId: 101 },
      { count: 1, productId: 301, attributeCombinationId: 3011 },
    ],
    deliverMethod: delivers ? 'deliver' : 'pickup',
    totalShipping: delivers ? 2.5 : 0,
  });
  const left = log.find(({ name }) => name === 'open_external_link');
  expect(left?.params?.link).toMatch(/\/pay\/\d\/\d+$/);
});

test('the result of the payment appears although the app was restarted during it', async ({
  page,
  app,
  shop,
}) => {
  await shop.enter();
  await add(page, 'Croissants');
  const back = 'com.example.tovema://www.tovema.example/shop/7?payment=';
  // Loading the page again restarts the app. The link is encoded, so that its own question mark
  // and equals sign stay part of one value.
  await page.goto(`${app}?link=${encodeURIComponent(`${back}declined`)}`);
  await page.getByRole('button', { name: 'Try again' }).click();
  await shop.enter();
  // Waits for the products first, because the check for the hidden cart button would also pass
  // while the screen is still loading.
  await expect(page.getByTestId('product').first()).toBeVisible();
  await expect(page.getByTestId('go-to-cart')).toBeHidden();

  await page.goto(`${app}?link=${encodeURIComponent(`${back}success`)}`);
  await expect(page.getByText('Thank you for your order')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(page.getByText('Food and drinks').filter({ visible: true }).last()).toBeVisible();
});

test('after a payment, the app shows its tabs even if no park is selected', async ({
  page,
  app,
  brand,
}) => {
  // Stores neither a guest nor a park, so the app has nothing but the link to start from.
  await store(page, brand, { launchedBefore: 'true', onboarded: 'true' });
  const link = 'com.example.tovema://www.tovema.example/shop/7?payment=success';
  await page.goto(`${app}?link=${encodeURIComponent(link)}`);
  // Without `exact`, the name matches any part of a text regardless of case, so "OK" would also
  // fit "Bookings".
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  // The click is the check: it fails if the tabs don't appear.
  await page.getByTestId('profile-tab').click();
});

test('the app asks before it sends an order again when no response has arrived', async ({
  page,
  sandbox,
  shop,
}) => {
  // The service returns the products in pages of 20. The croissants are on the second page.
  const others = Array.from({ length: 20 }, (_, id) => ({ id, name: `Jam ${id}` }));
  // A full page of 20 makes the app ask for another one. The answers are queued in this order, so
  // the croissants come second.
  await sandbox.next({ operation: 'shopProducts', data: others });
  const data = [{ id: 102, name: 'Croissants', price: 2.7 }];
  await sandbox.next({ operation: 'shopProducts', data });
  // This shop only delivers, so the form must not ask how the guest wants to get the order.
  await sandbox.state({ shops: { 7: { settings: { hasPickup: false } } } });
  await shop.enter();
  await add(page, 'Croissants');
  await shop.fillInOrder();
  await expect(page.getByTestId('method-deliver')).toBeHidden();
  // The shop receives the order, but no response arrives.
  await page.route('**/park/graphql', async route => {
    // The request has to be fetched before it is aborted, since aborting alone would keep the
    // order from the shop.
    await route.fetch();
    await route.abort();
  });
  await page.getByTestId('order').click();
  const notice = page.getByRole('alertdialog');
  await expect(notice).toContainText('That may have worked after all');
  await notice.getByRole('button').click();
  // Lets requests through again, so that the next attempt can succeed.
  await page.unroute('**/park/graphql');
  await page.getByTestId('order').click();
  await notice.getByRole('button', { name: 'Cancel' }).click();
  // The second click on the button only asked, and cancelling sent nothing, so the log still has
  // the first order alone.
  expect(ordersOf(await sandbox.log())).toHaveLength(1);
  await page.getByTestId('order').click();
  await notice.getByRole('button', { name: 'Try again' }).click();
  // Polls, because the order arrives some time after the click.
  await expect.poll(async () => ordersOf(await sandbox.log()).length).toBe(2);
  const [order] = ordersOf(await sandbox.log());
  expect(order?.variables?.order).toMatchObject({ deliverMethod: 'deliver', totalShipping: 2.5 });
});

test('the shop says when it can’t be loaded, is closed or has an empty cart', async ({
  page,
  sandbox,
  shop,
}) => {
  // Three failures use up the attempts of the app, so it offers to load again. The request after
  // that gets the normal response.
  await sandbox.next({ operation: 'shopCategories', times: 3, status: 500 });
  await shop.enter();
  await page.getByTestId('load-again').click();
  await add(page, 'Croissants');
  // Removes the hours of both methods after the product is in the cart, so that the order form
  // finds no time for tomorrow.
  await sandbox.state({ shops: { 7: { hours: { pickup: [], deliver: [] } } } });
  await page.getByTestId('go-to-cart').click();
  await page.getByTestId('complete-order').click();
  await page.getByTestId('date-selector-button').filter({ hasText: 'Tomorrow' }).click();
  await expect(page.getByText('no times left on this day', { exact: false })).toBeVisible();
  await page.getByTestId('close').filter({ visible: true }).last().click();
  await page.getByTestId('cart-line').click();
  await page.getByTestId('delete-line').click();
  await expect(page.getByText('Your basket is still empty')).toBeVisible();
  // An empty cart must not lead to the order form.
  await expect(page.getByTestId('complete-order')).toBeDisabled();
});
