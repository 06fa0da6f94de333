/*
 * Fills the sandbox with bookings and parks that have many details or few, walks through the app's
 * screens, and compares the results with stored snapshots. Every test sets the sandbox state
 * before it calls `start`, and then uses the returned `guest` to open screens and read them under
 * names such as `rich-home`. For screens with outgoing links, `leads` also compares the URLs. The
 * order of the steps matters, because a press acts on the screen that the previous step left open.
 */
import type { Page } from '@playwright/test';
import { getOpenedUrl, guests } from './guestActions.ts';
import { expect } from './sandbox.ts';
import { poorAnswers, poorPark } from './screenText/poorPark.ts';
import { poorStay } from './screenText/poorStay.ts';
import { richAnswers, richPark } from './screenText/richPark.ts';
import { richStay } from './screenText/richStay.ts';
import { test } from './screenText.ts';

const parkCode = 'PKB';

/** Screens whose links lead to other apps or websites. Their URLs are compared with snapshots. */
const ways = [
  ...['reception', 'facilities', 'trip', 'event', 'restaurants', 'programme'],
  ...['extras', 'extra', 'guide'],
];

/**
 * Clicks all links on the screen, and compares their URLs with the snapshot in `e2e/screenText/`.
 */
async function leads(page: Page, name: string) {
  // Replaces `window.open` with a recorder, so that a click leaves the test on the same screen.
  // The list is new for each call, so a snapshot doesn't contain the links of an earlier screen.
  await page.evaluate(() => {
    const opened: string[] = [];
    window.open = address => {
      opened.push(`${address}\n`);
      return null;
    };
    Object.assign(window, { opened });
  });
  // Phone numbers and email addresses can be buttons instead of links, so buttons are matched by
  // name too: `+4510000051` matches through its plus sign.
  const links = page.getByRole('link').or(page.getByRole('button', { name: /@|\+|112|WhatsApp/ }));
  // `all()` doesn't wait for links to appear, so the screen must have loaded. The callers
  // therefore read the screen first. The order of the clicks is also the order of the URLs in the
  // snapshot.
  for (const way of await links.filter({ visible: true }).all()) await way.click();
  const opened = await page.evaluate(() => (window as unknown as { opened: string[] }).opened);
  // A soft failure marks the test as failed but lets it go on, so one changed URL doesn't hide
  // differences on later screens.
  expect.soft(opened.join('')).toMatchSnapshot(`${name}.txt`);
}

/**
 * The keys of `fields` are test IDs. `fill` replaces the text that a field already has, and fails
 * if two visible fields share an ID.
 */
async function fillIn(page: Page, fields: Record<string, string>) {
  for (const [field, text] of Object.entries(fields)) {
    await page.getByTestId(field).filter({ visible: true }).fill(text);
  }
}

test('the screens of a booking show all its details', async ({ page, sandbox, start }) => {
  await sandbox.state({ ...richPark, ...richStay });
  const bookingReference = '41250043';
  const told = { [`${bookingReference}_checkAccommodationShown`]: 'true' };
  const guest = await start('fr-FR', guests.karin, told);
  const stay = { bookingReference };
  await guest.reads('rich-home');
  await leads(page, 'rich-home');
  await guest.openTab('bookings');
  await guest.reads('rich-bookings');
  await guest.openTab('key');
  await guest.reads('rich-key');
  await guest.open('Reservation', stay);
  await guest.reads('rich-booking');
  await guest.press('ice');
  await guest.reads('rich-ice');
  await guest.press('close');
  await guest.press('cleaning-checklist');
  await guest.reads('rich-tidying');
  await guest.press('close');
  await guest.open('TravelCompany', stay);
  await guest.reads('rich-company');
  await guest.press('travel-company-main-tenant');
  await guest.reads('rich-contact');
  // Pressing the main tenant has led to the contact details, so the travel company has to be
  // opened again before the companion can be pressed.
  await guest.open('TravelCompany', stay);
  await guest.press('travel-company-companion');
  await guest.reads('rich-companion');
  await guest.open('Accommodation', stay);
  await page.getByTestId('features').click();
  for (const [name, route, params] of [
    ['house', 'Accommodation', {}],
    ['extras', 'Products', {}],
    ['extra', 'ExtraDetail', { productId: 'all' }],
    ['key-share', 'KeyShare', { combiReference: 'C4126', showAllInCombi: true }],
    ['key-sauna', 'KeyFacilityInstructions', { parkCode, facilityId: 'S' }],
    ['code', 'PinCode', {}],
    ['guide', 'Guides', { id: 'Ebbe' }],
    ['account', 'Account', {}],
    ['pitch', 'Reservation', { bookingReference: '41250044' }],
  ] as const) {
    // `params` comes last and can replace the booking: the row `pitch` opens 41250044, while
    // `house` keeps 41250043 from `stay`.
    await guest.open(route, { ...stay, ...params });
    await guest.reads(`rich-${name}`);
    if (ways.includes(name)) await leads(page, `rich-${name}`);
  }
});

test('a shared booking shows the pitch that the booker has chosen', async ({ sandbox, start }) => {
  await sandbox.state({ ...richPark, ...richStay });
  const { arrivalDate, departureDate } = richStay.bookings['41250044'];
  const pitch = { bookingReference: '41250044', arrivalDate, departureDate };
  // No guest is passed here, so the booking comes from the stored entries. Their values are
  // strings, which is why the list is turned into JSON.
  const guest = await start('fr-FR', undefined, { meta_reservations: JSON.stringify([pitch]) });
  await guest.open('Reservation', { bookingReference: pitch.bookingReference });
  await guest.reads('rich-shared');
});

test('a booking with few details has no empty rows', async ({ sandbox, start }) => {
  const bookingReference = '41250041';
  const nobody = { gender: 0, firstName: null, lastName: null };
  await sandbox.state({
    bookings: { [bookingReference]: poorStay },
    guests: { [guests.ida.email]: nobody },
  });
  const guest = await start('nl-NL', guests.ida);
  const stay = { bookingReference };
  await guest.reads('poor-home');
  await guest.openTab('bookings');
  await guest.reads('poor-bookings');
  await guest.open('Reservation', stay);
  await guest.reads('poor-booking');
  await guest.open('TravelCompany', stay);
  await guest.reads('poor-company');
  await guest.press('travel-company-main-tenant');
  await guest.reads('poor-contact');
  await guest.press('close');
  for (const [name, route] of [
    ['house', 'Accommodation'],
    ['extras', 'Products'],
    ['key-share', 'KeyShare'],
    ['account', 'Account'],
  ] as const) {
    await guest.open(route, stay);
    await guest.reads(`poor-${name}`);
  }
});

const worlds = [
  ['rich', 'de-DE', richPark, richAnswers],
  ['poor', 'da-DK', poorPark, poorAnswers],
] as const;
// Runs while the tests are being collected, and registers one test per row. The first value starts
// the snapshot names, such as `rich-park` and `poor-park`, so both worlds go through the same
// screens.
for (const [world, culture, state, answers] of worlds) {
  test(`the screens of a park with ${world === 'rich' ? 'all' : 'few'} details show the texts of their snapshots`, async ({
    page,
    sandbox,
    start,
  }) => {
    await sandbox.state(state);
    for (const [operation, data] of Object.entries(answers)) {
      // More than one screen can ask for the same data, so the answer is kept for up to 99
      // requests instead of being used up by the first.
      await sandbox.next({ operation, data, times: 99 });
    }
    const guest = await start(culture, undefined, { selectedPark: parkCode });
    await guest.openTab('park');
    await guest.reads(`${world}-park`);
    const date = '2027-06-16';
    // Two rows pass whole objects instead of IDs: the fourth facility and the first menu. Both
    // worlds must have an entry at these positions.
    for (const [name, route, params] of [
      ['reception', 'ContactAndInfo', {}],
      ['facilities', 'AtThePark', {}],
      ['facility', 'AtTheParkDetail', { facility: state.parks.PKB.facilities[3] }],
      ['region', 'InTheRegion', {}],
      ['trip', 'InTheRegionDetail', { id: 'Hafen' }],
      ['event', 'InTheRegionEventDetail', { id: 'Markt' }],
      ['restaurants', 'FoodAndDrinks', {}],
      ['restaurant', 'FoodAndDrinksDetail', { id: 'K' }],
      ['menu', 'FoodMenu', { menu: state.menus[0], title: 'Kiosk' }],
      ['programme', 'Activities', {}],
      ['activity', 'ActivitiesDetail', { id: 'Drachen-1', date }],
      ['amount', 'FacilityBooking', { reservationId: 'sauna' }],
    ] as const) {
      await guest.open(route, { parkCode, ...params });
      await guest.reads(`${world}-${name}`);
      if (world === 'rich' && ways.includes(name)) await leads(page, `${world}-${name}`);
    }
    const shop = { shopId: 7, facilityId: 'K' };
    await guest.open('ProductCategories', shop);
    await guest.reads(`${world}-shop`);
    await guest.press('product');
    await guest.reads(`${world}-product`);
    if (world === 'rich') await page.getByTestId('option').nth(1).click();
    await guest.press('add-to-cart');
    await guest.open('CompleteOrder', shop);
    // The index starts at zero, so this takes the second date. The time is chosen after the date.
    await page.getByTestId('date-selector-button').nth(1).click();
    await guest.press('time-selector-button');
    await fillIn(page, {
      'name-input': 'Karin Holm',
      'phone-input': '+4510000051',
      'email-input': 'karin@example.org',
      'accommodation-input': '12',
    });
    await guest.reads(`${world}-order`);
    // The park tab is nested in `BottomTabs`, so it is addressed through its parent.
    await guest.open('BottomTabs', { screen: 'ParkTab' });
    await guest.press('select-park');
    await guest.reads(`${world}-parks`);
  });
}

test('the sign-up and reservation forms show the questions that only some parks ask', async ({
  page,
  sandbox,
  start,
}) => {
  await sandbox.state(richPark);
  for (const [operation, data] of Object.entries(richAnswers)) {
    await sandbox.next({ operation, data, times: 99 });
  }
  const guest = await start('de-DE', guests.karin, { selectedPark: parkCode });
  await guest.open('ActivitiesDetail', { parkCode, id: 'Watt-1', date: '2027-06-16' });
  await guest.reads('rich-activity-elsewhere');
  const elsewhere = page.getByTestId('book-elsewhere');
  expect(await getOpenedUrl(page, elsewhere)).toBe('https://angebot.example/reservations');
  await guest.open('ActivitiesDetail', { parkCode, id: 'Drachen-1', date: '2027-06-16' });
  await guest.press('sign-up');
  await fillIn(page, {
    participant: 'Ben',
    name: 'Karin Holm',
    phone: '+4510000051',
    email: 'karin@example.org',
    'accommodation-number': '12',
  });
  await guest.reads('rich-sign-up');
  // The remarks come after several steps: the first is left unchanged, then a date and a time are
  // chosen, and two more presses lead to the remarks.
  await guest.open('FacilityBooking', { parkCode, reservationId: 'sauna' });
  await guest.press('next-button');
  await page.getByTestId('date-selector-button').nth(1).click();
  await guest.press('time-selector-button');
  await guest.press('next-button');
  await guest.press('next-button');
  await guest.reads('rich-remarks');
});
