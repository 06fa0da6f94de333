import type { Page } from '@playwright/test';
import { at, date } from '../sandbox/samples/dates.ts';
import { getToken, store, storeGuest } from './deviceStorage.ts';
import { exposeNavigation, guests, letFinnStay, swipeBy } from './guestActions.ts';
import { expect, test } from './sandbox.ts';

/**
 * Opens the programme of the park where the guest stays. The guest has selected another park
 * before, which the app must ignore here.
 */
async function openProgramme(page: Page, brand: string) {
  const guest = brand === 'tovema' ? guests.anna : guests.finn;
  await storeGuest(page, brand, await getToken(page, guest));
  await store(page, brand, { selectedPark: 'PKB' });
  await page.goto(`/${brand}`);
  await page.getByTestId('fun-and-entertainment').click();
  await expect(page.getByTestId('activity').first()).toBeVisible();
}

const answerAlert = (page: Page, button: string) =>
  page.getByRole('alertdialog').getByRole('button', { name: button, exact: true }).click();

test('a guest opens an activity, adds it to the calendar and signs up', async ({
  page,
  brand,
  sandbox,
}) => {
  await openProgramme(page, brand);
  await page.getByTestId('forward-day').click();
  await sandbox.next({ operation: 'activityMeta', status: 500, times: 3 });
  await page.getByTestId('activity').filter({ hasText: 'Skyflyer' }).click();
  await page.getByTestId('load-again').click();

  // Denies the calendar permission in the first round, and allows it in the second one. Each round
  // ends with the permission "denied", with which the phone prompts the guest again.
  for (const answer of ['Don’t allow', 'Allow']) {
    await page.getByTestId('add-to-calendar').click();
    await answerAlert(page, answer);
    await answerAlert(page, 'OK');
    await page.evaluate(() => window.device.set({ permissions: { calendar: 'denied' } }));
  }
  expect(await page.evaluate(() => window.device.calendar())).toMatchObject([
    { title: 'Skyflyer', location: '52.102, 5.6', alarm: 15 },
  ]);

  await expect(page.getByText('There’s room for 10 more')).toBeVisible();
  await page.getByTestId('sign-up').click();
  await page.getByTestId('participant').fill('Ben');
  await page.getByTestId('add-participant').click();
  await page.getByTestId('participant').nth(1).fill('Cas');
  await page.getByRole('combobox').nth(1).selectOption('Child aged 4 to 12');
  await page.getByTestId('name').fill('Anna de Vries');
  await page.getByTestId('phone').fill('06 1234');
  await page.getByTestId('email').fill('anna@example.org');
  await page.getByTestId('accommodation-number').fill('12');
  await page.getByRole('checkbox', { name: 'My child may go back' }).click();
  await expect(page.getByText('deposit of €20.00')).toBeVisible();

  // The sign-up succeeds, but no response arrives. The app must ask the guest before it sends the
  // sign-up again.
  await page.route('**/*', async route => {
    if (!route.request().postData()?.includes('bookActivity')) return route.fallback();
    await route.fetch();
    await route.abort();
  });
  await page.getByTestId('send-sign-up').click();
  await answerAlert(page, 'OK');
  await page.getByTestId('send-sign-up').click();
  await answerAlert(page, 'Cancel');
  await page.unrouteAll();
  await page.getByTestId('send-sign-up').click();
  await answerAlert(page, 'Try again');
  const told = page.getByRole('alertdialog');
  await expect(told).toContainText('Skyflyer is booked for 2 people');
  await expect(told).toContainText('Location: Playground North.');
  await answerAlert(page, 'OK');
  await expect(page.getByTestId('send-sign-up')).toBeDisabled();

  const sent = (await sandbox.log()).filter(({ operation }) => operation === 'bookActivity');
  expect(sent).toHaveLength(2);
  expect(sent[1]?.variables).toMatchObject({
    request: {
      customer: {
        email: 'anna@example.org',
        lastName: 'Anna de Vries',
        postalCode: '12',
        phoneMobile: '06 1234',
      },
      participants: { 0: { id: 31, lastName: 'Ben' }, 1: { id: 32, lastName: 'Cas' } },
      remarks: expect.stringContaining('My child may go back'),
    },
    languageCode: 'english',
  });

  await page.getByTestId('close').last().click();
  await expect(page.getByText('There’s room for 6 more')).toBeVisible();
  // After a restart, the message centre must still contain the confirmation of the sign-up. It is
  // the first of two messages.
  await page.reload();
  await page.getByTestId('notifications').click();
  const messages = page.getByTestId('notifications-item');
  await expect(messages).toHaveCount(2);
  await messages.first().click();
  await expect(page.getByText('Skyflyer is booked for 2 people').last()).toBeVisible();
});

test('the sign-up form accepts no more people than there are free places', async ({
  page,
  brand,
  sandbox,
}) => {
  await sandbox.state({ activities: { [`skyflyer-${date(1)}`]: { event: { taken: 11 } } } });
  await openProgramme(page, brand);
  await page.getByTestId('forward-day').click();
  await page.getByTestId('activity').filter({ hasText: 'Wood-fired pizza' }).click();
  await expect(page.getByTestId('sign-up')).toBeDisabled();
  await expect(page.getByText('There are no places left')).toBeVisible();
  await page.keyboard.press('Escape');
  await page.getByTestId('activity').filter({ hasText: 'Skyflyer' }).click();
  await page.getByTestId('sign-up').click();
  await page.getByTestId('participant').fill('Ben');
  await expect(page.getByTestId('add-participant')).toBeDisabled();
  for (const [field, text] of [
    ['name', 'Anna de Vries'],
    ['phone', '06 1234'],
    ['email', 'anna@example.org'],
    ['accommodation-number', '12'],
  ] as const) {
    await page.getByTestId(field).fill(text);
  }
  await page.getByTestId('send-sign-up').click();
  await expect(page.getByRole('alertdialog')).toContainText('Skyflyer is booked for 1 person');
});

test('the back button closes one screen at a time after swiping between days', {
  tag: ['@orlimont', '@tablet'],
}, async ({ page, brand }) => {
  await openProgramme(page, brand);
  // Excludes the pages of the other days. They are rendered beside the visible page, but are
  // `inert`.
  const inReach = page.locator(':not([inert] *)');
  const day = (name: string) => page.getByRole('heading', { name, exact: true }).and(inReach);
  // Returns whether all loaders are paused. The hidden pages of the other days still show loaders,
  // whose animation would slow down the app.
  const areAtRest = () =>
    page.evaluate(() =>
      [...document.querySelectorAll('svg:has(animate)')].every(
        svg => svg instanceof SVGSVGElement && svg.animationsPaused(),
      ),
    );
  await expect.poll(areAtRest).toBe(true);
  const width = page.viewportSize()?.width ?? 0;
  const swipeOn = () => swipeBy(page, { x: 0.9 * width, y: 500 }, [-0.8 * width, 0]);
  await swipeOn();
  await expect(day('Tomorrow')).toBeVisible();
  await swipeOn();
  await expect(day('Tomorrow')).toBeHidden();
  await expect(day('Today')).toBeHidden();
  const activity = page.getByTestId('activity').and(inReach);
  await activity.first().click();
  await expect(page.getByTestId('add-to-calendar')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByTestId('add-to-calendar')).toBeHidden();
  await expect(page.getByTestId('forward-day')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByTestId('forward-day')).toBeHidden();
  await expect(page.getByTestId('fun-and-entertainment')).toBeVisible();
});

test('a guest books a boat and selects another time when the first one is taken', {
  tag: ['@orlimont'],
}, async ({ page, brand, sandbox }) => {
  await letFinnStay(sandbox);
  // The query for the details of the facility always fails. The guest must still be able to reserve
  // it.
  await sandbox.next({ operation: 'facilityMeta', status: 500, times: 99 });
  const guest = brand === 'tovema' ? guests.anna : guests.finn;
  await storeGuest(page, brand, await getToken(page, guest));
  await page.goto(`/${brand}`);
  await page.getByTestId('park').click();
  const name = brand === 'tovema' ? 'Rowing boats' : 'Forest sauna';
  await page.getByText(name).click();
  await page.getByRole('button', { name: 'Book', exact: true }).click();

  const next = page.getByTestId('next-button');
  await next.click();
  await expect(next).toBeDisabled();
  await page.getByTestId('other-date').click();
  await page.getByRole('button', { name: 'Choose' }).click();
  await page.getByTestId('date-selector-button').last().click();
  const hours = page.getByTestId('time-selector-button');
  await hours.last().click();
  await next.click();
  await page.getByTestId('phone-input').fill('06 1234');
  await next.click();
  await page.getByTestId('remarks-input').fill('We bring a dog');
  await next.click();

  const facility = brand === 'tovema' ? 'boats' : 'sauna';
  await sandbox.state({ bookable: { [facility]: { hours: [10, 12] } } });
  await page.getByTestId('submit-button').click();
  await expect(page.getByRole('alertdialog')).toContainText('That hour has just been taken.');
  await answerAlert(page, 'OK');
  // Three presses of Escape lead back to the selection of an hour. "Next" is disabled there,
  // because the chosen hour is no longer free. The fourth press leads one more step back.
  await page.keyboard.press('Escape');
  await page.keyboard.press('Escape');
  await page.keyboard.press('Escape');
  await expect(next).toBeDisabled();
  await page.keyboard.press('Escape');
  await next.click();
  await hours.first().click();
  for (let step = 0; step < 3; step++) await next.click();
  await page.getByTestId('submit-button').click();
  await expect(page.getByTestId('booking-confirmed')).toBeVisible();

  const sent = (await sandbox.log()).filter(({ operation }) => operation === 'bookFacility');
  const [first, second] = sent.map(({ variables }) => variables?.request as { fromDate: number });
  expect(second).toMatchObject({ remarks: 'We bring a dog' });
  expect(sent).toHaveLength(2);
  expect(second?.fromDate).toBeLessThan(first?.fromDate ?? 0);
  expect(second).toMatchObject({ tillDate: (second?.fromDate ?? 0) + 3600 });
  const bookerName = brand === 'tovema' ? 'Anna de Vries' : 'Finn Olsen';
  expect(second).toMatchObject({ bookerName, email: guest.email, phoneNumber: '06 1234' });
  await page.getByTestId('close-confirmation').click();
  await expect(page.getByRole('button', { name: 'Book', exact: true })).toBeVisible();
  await page.reload();
  await page.getByTestId('notifications').click();
  await expect(page.getByText(`your reservation for ${name}.`)).toBeVisible();
});

test('the bike rental offers only bikes that are free on all selected days', async ({
  page,
  brand,
  sandbox,
}) => {
  const open = await exposeNavigation(page);
  await storeGuest(page, brand, await getToken(page));
  await page.goto(`/${brand}`);
  await open('BikeRental', { parkCode: 'PKA', reservationId: 'bikes' });

  const next = page.getByTestId('next-button');
  const days = page.getByTestId(/^day-/);
  await days.first().waitFor();
  const calendar = await days.evaluateAll(all =>
    all.map(({ dataset, textContent }) => [dataset.testid, textContent]),
  );
  expect(calendar.length).toBeGreaterThan(56);
  for (const [id, number] of calendar) expect(number).toBe(String(Number(id?.slice(-2))));
  await page.getByTestId(`day-${date(1)}`).click();
  await expect(next).toBeDisabled();
  await page.getByTestId(`day-${date(3)}`).click();
  await next.click();
  await page.getByText('Stadsfiets').click();
  await expect(page.getByText('Je hebt 1 fiets in')).toBeVisible();
  await page.getByText('Stadsfiets').click();
  await page.getByText('Kinderfiets').click();
  await expect(page.getByText('Je hebt 3 fietsen')).toBeVisible();
  // The list must not contain electric bikes, because all of them are rented out on one of the
  // selected days.
  await expect(page.getByText('Elektrische fiets')).toBeHidden();
  await next.click();
  await page.getByText('Fietshelm').click();
  await next.click();
  await page.getByTestId('name-input').fill('Anna de Vries');
  await page.getByTestId('email-input').fill('anna@example.org');
  await page.getByTestId('phone-input').fill('0612345678');
  await next.click();
  await page.getByTestId('submit-button').click();
  await expect(page.getByTestId('booking-confirmed')).toBeVisible();

  const order = (await sandbox.log()).find(({ operation }) => operation === 'createBikeOrder');
  expect(order?.variables?.request).toMatchObject({
    fromDate: at(1),
    tillDate: at(3),
    name: 'Anna de Vries',
    email: 'anna@example.org',
    phoneNumber: '0612345678',
    items: [
      { id: 'city', quantity: 2 },
      { id: 'kids', quantity: 1 },
      { id: 'helmet', quantity: 1 },
    ],
  });
});
