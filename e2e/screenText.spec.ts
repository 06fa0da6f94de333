/*
 * Walks through the app as different sample guests, in several languages and for two brands, and
 * compares the texts of its screens with named snapshots. `start` launches the app with a culture
 * and, where needed, a guest and stored values. The helper that it returns moves on by taps
 * (`press`, `openTab`) or straight to a named screen (`open`), and `reads` does the comparison.
 * Tests that change the sandbox's bookings do so before `start`, so that the app begins with that
 * data. Within a test the order of steps matters, because a tap needs the screen that the previous
 * step left open.
 */
import type { Page } from '@playwright/test';
import { type CultureCode, languages } from '../src/i18n/languages.ts';
import { guests } from './guestActions.ts';
import { at, test } from './screenText.ts';

/**
 * Booking reference of `guests.anna`. It is a string because it also serves as a property name in
 * `bookings` and as part of a storage key, for example `41250001_checkAccommodationShown`.
 */
const annas = '41250001';
/**
 * Changes to a booking that leave no task open before the arrival. Without them, the key tab of
 * the same guest shows the tasks instead, which the snapshot `key-tasks` covers. Tests that need
 * the key itself must therefore apply this first.
 */
const ready = {
  checklist: { needsToPay: false, needsCompanyRegistration: false, needsArrivalTime: false },
  iceName: 'Marijke Visser',
  pendingPayment: 0,
};

/**
 * Opens all answers in the help for the digital key. Waits for two of the questions, because they
 * appear only after a query has succeeded.
 */
async function unfoldAnswers(page: Page) {
  for (const late of ['pincode', 'share']) await page.getByTestId(`key_faq_${late}`).waitFor();
  // `all` returns the questions present at this moment and doesn't wait for more. The resulting
  // locators go by position, so the questions must keep their order while their answers unfold.
  for (const question of await page.getByTestId(/^key_faq/).all()) await question.click();
}

test('the screens for all tasks before the arrival show the texts of their snapshots', async ({
  page,
  start,
}) => {
  const guest = await start('de-DE', guests.anna);
  await guest.reads('home-arrival');
  await guest.openTab('key');
  await guest.reads('key-tasks');
  await guest.openTab('bookings');
  await guest.press('booking-card');
  await guest.reads('booking');
  await guest.press('ice');
  await guest.reads('emergency-contact');
  // Returns to the booking, where the button for the next task is. Without this step, the
  // following `press` would look for it on the wrong screen.
  await guest.press('close');
  await guest.press('arrival-time');
  await guest.reads('arrival-time');
  await guest.press('close');
  await guest.press('travel-company');
  await guest.reads('travel-company');
  // Several companions can share this test id. The filter narrows them down to one, because
  // `click` fails if more than one element matches.
  await page.getByTestId('travel-company-companion').filter({ hasText: 'Ben' }).click();
  await guest.reads('companion');
  // Goes to the screen by its name and parameters, so the companion's screen doesn't have to be
  // closed first.
  await guest.open('Accommodation', { bookingReference: annas });
  await guest.reads('accommodation');
  await guest.open('Products', { bookingReference: annas });
  await guest.reads('extras');
});

test('the screens on the departure day show the texts of their snapshots', async ({ start }) => {
  const guest = await start('nl-NL', guests.ida);
  await guest.reads('home-departure');
  await guest.press('launcher-banner');
  await guest.reads('booking-departure');
  await guest.press('departure-time');
  await guest.reads('departure-time');
  await guest.press('close');
  await guest.press('cleaning-checklist');
  await guest.reads('tidying-list');
  await guest.press('close');
  await guest.press('report-damage');
  await guest.reads('damage');
  await guest.press('close');
  // Comes after the other tasks, because it ends on the confirmation and not back on the booking.
  // The tasks before it are just opened and closed again.
  await guest.press('check-out-now');
  await guest.reads('check-out');
  await guest.press('check-out');
  await guest.reads('checked-out');
});

test('the screens on the departure day show the texts of their snapshots when all tasks are done', async ({
  page,
  sandbox,
  start,
}) => {
  const leaves = at('2027-06-16 16:00');
  // Gives both fields the same moment, 16:00, so that the departure that the guest expects isn't
  // later than the time by which the accommodation must be empty.
  const told = { expectedDepartureDate: leaves, accommodationShouldLeaveDateTime: leaves };
  await sandbox.state({ bookings: { '41250041': told } });
  // The flag `completed` marks the tidying list as done, although `checked` names no items. The
  // reference must be that of the booking changed above, or the entry would belong to another
  // stay.
  const tidied = [{ reference: '41250041', checked: [], completed: true }];
  const stored = { digital_cleaning_persist: JSON.stringify(tidied) };
  const guest = await start('nl-NL', guests.ida, stored);
  await guest.reads('home-last-hours');
  await guest.open('Reservation', { bookingReference: '41250041' });
  await guest.press('departure-time');
  // This label is in the language passed to `start`. With another culture, the radio button
  // wouldn't be found.
  await page.getByRole('radio', { name: 'Vandaag' }).click();
  await guest.reads('departure-slots');
});

test('the screens of a guest without a booking show the texts of their snapshots', async ({
  start,
}) => {
  const guest = await start('fr-FR', guests.dirk);
  await guest.reads('home-nothing-booked');
  await guest.openTab('bookings');
  await guest.press('add-reservation');
  await guest.reads('add-booking');
  await guest.press('close');
  await guest.openTab('profile');
  await guest.reads('profile');
  await guest.press('my-data');
  await guest.reads('account');
});

test('the screens of a camping guest show the texts of their snapshots on the arrival day', async ({
  page,
  start,
}) => {
  const guest = await start('da-DK', guests.jonas);
  await guest.reads('home-camping');
  // Runs after `start`, because `window.device` exists only in a loaded page, and before the
  // location screen opens, so that the screen finds the permission granted.
  await page.evaluate(() => window.device.set({ permissions: { location: 'granted' } }));
  await guest.open('LocationServicesOverlay', {});
  await guest.reads('location');
  await guest.press('change-location');
  await guest.reads('location-steps');
  // Closes the steps first and the location screen second. The banner pressed next is on the home
  // screen beneath both.
  await guest.press('close');
  await guest.press('close');
  await guest.press('launcher-banner');
  await guest.reads('check-in');
  await guest.press('at-pitch');
  // Without `exact`, Playwright would accept any button whose name contains these words, in upper
  // or lower case.
  await page.getByRole('button', { name: 'Tjek ind', exact: true }).click();
  await guest.reads('checked-in');
});

test('the screens of a guest with many bookings show the texts of their snapshots', async ({
  page,
  start,
}) => {
  const guest = await start('en-US', guests.carla);
  await guest.reads('home-stay');
  await guest.openTab('bookings');
  await guest.reads('bookings');
  await page.getByRole('tab', { name: 'Past' }).click();
  await guest.reads('bookings-past');
  await guest.open('ExtraDetail', { productId: 'breakfast', bookingReference: '41250011' });
  await guest.reads('extra-paid');
  // Both bookings belong to the guest who is signed in. The first element of a pair completes the
  // snapshot's name: `booking-past` and `booking-cancelled`.
  for (const [name, bookingReference] of [
    ['past', '41250018'],
    ['cancelled', '41250019'],
  ] as const) {
    await guest.open('Reservation', { bookingReference });
    await guest.reads(`booking-${name}`);
  }
});

/** Opening hours with all values of `displayHint`, which determines their wording. */
const everyHint = ['FromTo', 'From', 'To', 'At', 'OpenAllDay', 'ClosedAllDay', 'OnRequest'].map(
  displayHint => ({ date: '2027-06-17', startTime: '09:00', endTime: '17:30', displayHint }),
);

// Registers one test for each supported culture while the file loads. A language added to
// `languages` therefore gets its own test and needs its own snapshots. The culture in the title
// keeps the titles unique, which Playwright requires within a file.
for (const culture of Object.keys(languages) as CultureCode[]) {
  test(`the texts for times and groups of people match their snapshots in ${culture}`, async ({
    page,
    sandbox,
    start,
  }) => {
    const accommodationReadyDateTime = at('2027-06-16 15:00');
    await sandbox.state({ bookings: { [annas]: { ...ready, accommodationReadyDateTime } } });
    // Stores that two popups were already shown. Otherwise, they would cover the screen a moment
    // later.
    const told = { key_acco_almost_ready: annas, [`${annas}_checkAccommodationShown`]: 'true' };
    const guest = await start(culture, guests.anna, told);
    await guest.openTab('key');
    await guest.reads('key-first-day');
    await guest.open('ContactAndInfo', { parkCode: 'PKA' });
    await guest.reads('reception');
    await guest.open('TableBooking', { parkCode: 'PKA', restaurantId: 'hoeve' });
    await guest.reads('table-people');
    await guest.press('next-button');
    // `nth` counts from zero, so this chooses the second date on offer. The date comes before the
    // time, in the order in which this step of the reservation asks for them.
    await page.getByTestId('date-selector-button').nth(1).click();
    await guest.press('time-selector-button');
    await guest.press('next-button');
    await guest.reads('table-needs');
    // Hands the opening hours to the screen as a parameter instead of changing the sandbox's data.
    // One snapshot thus covers the wording of all seven hints, each with the same times, 09:00 and
    // 17:30.
    const facility = { id: 'F10', name: 'Sauna', openingHours: everyHint };
    await guest.open('AtTheParkDetail', { parkCode: 'PKA', facility });
    await guest.reads('hours');

    // Turns the arrival day into the departure day without moving the clock: 16 June, when the
    // accommodation became ready at 15:00, is now the end of a stay that began on 13 June. The
    // times keep their order on that day: 10:30 for leaving the accommodation, 22:00 for the end
    // of access to the facilities, and 23:00 for `accommodationLeaveDateTime`.
    const lastDay = {
      status: 'ARRIVED',
      holidayStarted: true,
      arrivalDate: at('2027-06-13 00:00'),
      accommodationReadyDateTime: at('2027-06-13 00:00'),
      departureDate: at('2027-06-16 00:00'),
      accommodationShouldLeaveDateTime: at('2027-06-16 10:30'),
      accommodationLeaveDateTime: at('2027-06-16 23:00'),
      facilitiesAccessEndDateTime: at('2027-06-16 22:00'),
    };
    await sandbox.state({ bookings: { [annas]: lastDay } });
    // Restarts the app without signing in, because the guest is still signed in.
    await start(culture, undefined, told);
    // Continues with the helper from the first `start`. The second call restarts the app in the
    // same page, so its result isn't needed.
    await guest.openTab('key');
    await guest.reads('key-last-day');
  });
}

test('the reservation of a table shows the texts of its snapshots', { tag: '@orlimont' }, async ({
  page,
  brand,
  sandbox,
  start,
}) => {
  const isMain = brand === 'tovema';
  // Extends the stay of `guests.finn` to 19 June. The change has no effect on a run for `tovema`,
  // which signs in another guest.
  await sandbox.state({ bookings: { '41250021': { departureDate: at('2027-06-19 00:00') } } });
  // The two brands have different sample guests. The culture changes along with the guest, so the
  // same steps are checked in German for one brand and in French for the other.
  const guest = await start(isMain ? 'de-DE' : 'fr-FR', isMain ? guests.anna : guests.finn);
  await guest.press('food-and-drinks');
  await guest.reads('restaurants');
  await guest.press('food-and-drinks-detail');
  await guest.reads('restaurant');
  await guest.press('food-menu');
  await guest.reads('menu');
  await guest.press('close');
  await guest.press('book-a-table');
  await guest.press('next-button');
  await page.getByTestId('date-selector-button').nth(1).click();
  await page.getByTestId('time-selector-button').nth(2).click();
  await guest.reads('table-time');
  await guest.press('next-button');
  await guest.press('allergy-nuts');
  await guest.press('diet-vegan');
  await guest.reads('table-diet');
  // Moves from the diet to the contact details, then to the remarks, then to the summary. The test
  // of the message centre takes the snapshots of the two steps that are passed over here.
  for (let step = 0; step < 3; step++) await guest.press('next-button');
  await guest.reads('table-summary');
  await guest.press('submit-button');
  await guest.reads('table-booked');
});

test('the screens of a park show the texts of their snapshots', { tag: '@orlimont' }, async ({
  brand,
  start,
}) => {
  const isMain = brand === 'tovema';
  const selectedPark = isMain ? 'PKA' : 'ORX';
  // Nobody signs in here, so the park can't follow from a booking. It comes from the stored
  // `selectedPark`, which must be a park of the brand under test.
  const guest = await start(isMain ? 'fr-FR' : 'da-DK', undefined, { selectedPark });
  await guest.openTab('park');
  await guest.reads('park');
  await guest.press('facilities');
  await guest.reads('facilities');
  await guest.press('at-the-park-detail');
  await guest.reads('facility');
  await guest.open('AtThePark', { parkCode: selectedPark, category: 'goodToKnow' });
  await guest.reads('good-to-know');
});

test('activities, trips and extras show the texts of their snapshots', async ({ page, start }) => {
  const guest = await start('fr-FR', guests.anna);
  await guest.press('fun-and-entertainment');
  await guest.reads('programme');
  await guest.press('forward-day');
  // Must follow the change of day, because the activity is looked up in the programme that is then
  // on the screen.
  await page.getByTestId('activity').filter({ hasText: 'Skyflyer' }).click();
  await guest.reads('activity');
  await guest.press('sign-up');
  await guest.reads('sign-up');
  // This facility has an activity that lasts all day, and more activities tomorrow.
  const facility = { id: 'F1', name: 'Accueil' };
  await guest.open('AtTheParkDetail', { parkCode: 'PKA', facility });
  await guest.reads('facility-programme');
  await guest.press('forward-day');
  await guest.reads('facility-tomorrow');
  await guest.open('InTheRegionDetail', { parkCode: 'PKA', id: 'P3' });
  await guest.reads('trip');
  await guest.open('ExtraDetail', { productId: 'wood', bookingReference: annas });
  await guest.reads('extra');
  // Shows both outcomes without paying, because the screen takes the status as a parameter. The
  // test of the shop covers a successful payment by going through the payment page.
  for (const status of ['cancelled', 'failed']) {
    await guest.open('PaymentConfirmation', { shopId: '7', status });
    await guest.reads(`payment-${status}`);
  }
});

test('the reservation of a boat shows the texts of its snapshots', async ({ page, start }) => {
  const guest = await start('da-DK', guests.anna);
  await guest.press('park');
  await page.getByText('Robåde').click();
  await guest.reads('boats');
  await page.getByRole('button', { name: 'Reservér', exact: true }).click();
  await guest.reads('boat-amount');
  // Keeps the amount that the screen proposes. The next step asks for the date and the time, and
  // needs both before it leads on to the contact details.
  await guest.press('next-button');
  await page.getByTestId('date-selector-button').nth(1).click();
  await guest.press('time-selector-button');
  await guest.press('next-button');
  await guest.reads('boat-contact');
  await guest.press('next-button');
  await guest.reads('boat-remarks');
  await guest.press('next-button');
  await guest.reads('boat-summary');
});

test('the bike rental and the shop show the texts of their snapshots', async ({ page, start }) => {
  const guest = await start('nl-NL', guests.anna);
  await guest.press('food-and-drinks');
  await guest.open('BikeRental', { parkCode: 'PKA', reservationId: 'bikes' });
  // Sets the rental period by its first and last day, 17 and 19 June. These test ids contain the
  // date itself, so the steps depend on the simulated day but not on the language.
  await guest.press('day-2027-06-17');
  await guest.press('day-2027-06-19');
  await guest.press('next-button');
  await page.getByText('Kinderfiets').click();
  for (let step = 0; step < 3; step++) await guest.press('next-button');
  await guest.reads('bikes');

  // The product goes into the cart of this shop, so the screen that completes the order must
  // receive the same ids. Sharing one object keeps them equal.
  const shop = { shopId: 7, facilityId: 'F3' };
  await guest.open('ProductCategories', shop);
  await guest.reads('shop');
  await guest.press('product');
  await guest.press('add-to-cart');
  await guest.open('CompleteOrder', shop);
  await guest.press('method-deliver');
  await page.getByTestId('date-selector-button').nth(1).click();
  await guest.press('time-selector-button');
  for (const [field, text] of [
    ['name', 'Anna de Vries'],
    ['phone', '+31612345678'],
    ['email', 'anna@example.org'],
    ['accommodation', '12'],
  ] as const) {
    // Considers visible fields only, because screens further down can stay in the document with
    // inputs of the same test id. `fill` fails if it finds more than one.
    await page.getByTestId(`${field}-input`).filter({ visible: true }).fill(text);
  }
  await guest.reads('order');
  await guest.press('order-terms');
  // Starts to wait before the tap that opens the payment page. If it began afterwards, the page
  // could already have opened, and the event would be missed. The promise isn't awaited here,
  // because it resolves only after the tap.
  const opened = page.context().waitForEvent('page');
  await guest.press('order');
  // Presses the button on the newly opened page, while `guest` stays with the app's own page and
  // reads the result there.
  await (await opened).getByRole('button', { name: /^Pay/ }).click();
  await guest.reads('paid');
});

test('the help for the digital key shows the texts of its snapshots', async ({
  page,
  sandbox,
  start,
}) => {
  await sandbox.state({ bookings: { [annas]: ready } });
  // Uses the width of the narrowest phone, because `reads` also checks that no text is cut off.
  await page.setViewportSize({ width: 320, height: 568 });
  const guest = await start('da-DK', guests.anna);
  await guest.openTab('key');
  await guest.reads('key');
  await guest.press('key-share');
  await guest.reads('key-share');
  await guest.press('close');
  await guest.press('key-instructions');
  await unfoldAnswers(page);
  await guest.reads('key-instructions');
  await guest.press('close');
  await guest.press('key-issue');
  await guest.reads('key-issue');
  // Both screens below need the park and the booking. The first one also takes the facility whose
  // door the instructions are about.
  const key = { parkCode: 'PKA', bookingReference: annas };
  await guest.open('KeyFacilityInstructions', { ...key, facilityId: 'F2' });
  await guest.reads('key-pool');
  await guest.open('PinCode', key);
  await guest.reads('access-code');
});

test('the first start shows the texts of its snapshots', async ({ page, start }) => {
  // Stores the text `false`, because the phone's storage holds strings, and passes no guest. The
  // app thus begins with the welcome screens and leads on to the login.
  const guest = await start('de-DE', undefined, { onboarded: 'false' });
  await guest.reads('welcome');
  await page.getByText('Überspringen', { exact: true }).click();
  await guest.reads('welcome-login');
  await guest.press('login');
  await guest.reads('login');
  await guest.press('login-create-account');
  await guest.reads('create-account');
});

test('the wishing tree shows the texts of its snapshots', async ({ start }) => {
  const guest = await start('da-DK', guests.emma);
  await guest.press('wishing-tree-banner');
  await guest.reads('wishing-tree');
  await guest.press('make-a-wish');
  await guest.reads('wish');
});

test('the birthday celebration shows the texts of its snapshots', { tag: '@orlimont' }, async ({
  page,
  brand,
  start,
}) => {
  const isMain = brand === 'tovema';
  const guest = await start(isMain ? 'nl-NL' : 'de-DE', isMain ? guests.mila : guests.nils);
  await guest.reads('home-birthday');
  await guest.press('birthday-banner');
  await guest.reads('birthday');
  // Leaves the birthday dialog through the last of its buttons before the next screen is opened by
  // name.
  await page.getByRole('dialog').getByRole('button').last().click();
  await guest.open('BirthdayCelebration', {});
  await guest.reads('celebration');
  await guest.open('MicPermission', {});
  await guest.reads('microphone');
});

test('a shared booking shows the texts of its snapshots', async ({ start }) => {
  // The guest isn't signed in, so the booking comes from the phone's storage alone. The entry
  // holds just a reference and the two days of the stay, 16 and 20 June, which is what the
  // snapshots of a shared booking rest on.
  const days = { arrivalDate: at('2027-06-16 00:00'), departureDate: at('2027-06-20 00:00') };
  const guest = await start('fr-FR', undefined, {
    meta_reservations: JSON.stringify([{ bookingReference: annas, ...days }]),
  });
  await guest.reads('home-shared');
  await guest.openTab('bookings');
  await guest.press('booking-card');
  await guest.reads('booking-shared');
});

test('the message centre shows the texts of its snapshots for a reservation', async ({
  page,
  start,
}) => {
  const guest = await start('en-US', guests.anna);
  await guest.press('food-and-drinks');
  await guest.press('food-and-drinks-detail');
  await guest.press('book-a-table');
  await guest.press('next-button');
  await page.getByTestId('date-selector-button').nth(1).click();
  await guest.press('time-selector-button');
  await guest.press('next-button');
  // The first round moves to the contact details and reads `table-contact`, the second moves to
  // the remarks and reads `table-remarks`. The press after the loop leads to the summary.
  for (const step of ['contact', 'remarks']) {
    await guest.press('next-button');
    await guest.reads(`table-${step}`);
  }
  await guest.press('next-button');
  await guest.press('submit-button');
  await guest.press('close-confirmation');
  // Comes after the confirmation, because the item opened next is the message about this
  // reservation.
  await guest.open('Notifications', {});
  await guest.press('notifications-item');
  await guest.reads('message');
});

test('the markers on the map have the texts of their snapshots', async ({ page, start }) => {
  const guest = await start('nl-NL', guests.anna, { map_selected_map_type: 'interactive' });
  await page.evaluate(() => window.device.set({ permissions: { location: 'granted' } }));
  await guest.press('map');
  for (const [name, place] of [
    ['map-house', 'Jouw accommodatie 12'],
    ['map-pool', 'Zwembad'],
  ] as const) {
    // Waits up to a minute, because the first map has to load its libraries and data.
    await page.getByRole('button', { name: place }).press('Enter', { timeout: 60_000 });
    // Restricts the comparison to one callout, so that the rest of the map doesn't enter the
    // snapshot. The filter chooses the callout of the marker just pressed, in case another one is
    // still open.
    await guest.reads(name, page.getByTestId('callout').filter({ hasText: place }));
  }
  await page.getByRole('button', { name: 'Eten en drinken' }).click();
  // Pressing Enter focuses the marker and doesn't depend on the mouse. A click would have to wait
  // if another marker covered this one.
  await page.getByRole('button', { name: 'De Hoeve' }).press('Enter');
  await guest.reads('map-restaurant', page.getByTestId('callout').filter({ hasText: 'De Hoeve' }));
  // `exact` is essential here: the name `Afval` is also contained in `Afvalpunt`, the marker that
  // is pressed next.
  await page.getByRole('button', { name: 'Afval', exact: true }).click();
  await page.getByRole('button', { name: 'Afvalpunt' }).press('Enter');
  await guest.reads('map-waste', page.getByTestId('callout').filter({ hasText: 'Afvalpunt' }));
});

test('the screens for a shared key show the texts of their snapshots', async ({ start }) => {
  const guest = await start('nl-NL');
  // Nobody is signed in, so the names, the days and the activation code reach the screen as
  // parameters.
  await guest.open('KeyShareAccept', {
    firstName: 'Ben',
    middleName: 'de',
    lastName: 'Vries',
    bookingReference: annas,
    activationCode: '1',
    expiry: at('2027-06-20 00:00'),
    mainTenantFirstName: 'Anna',
    arrivalDate: at('2027-06-16 00:00'),
    departureDate: at('2027-06-20 00:00'),
  });
  await guest.reads('key-accept');
  await guest.open('EggsConfirmation', {});
  await guest.reads('easter');
});

test('accommodations at several parks have the texts of their snapshots', async ({
  page,
  start,
}) => {
  const stored = { selectedPark: 'PKA', map_selected_map_type: 'interactive' };
  const guest = await start('en-US', guests.carla, stored);
  await page.evaluate(() => window.device.set({ permissions: { location: 'granted' } }));
  await guest.press('map');
  // Waits for accommodation 100. It becomes visible only after the map has moved to show all
  // accommodations of the guest.
  await page.getByRole('button', { name: 'accommodation 100' }).waitFor({ timeout: 60_000 });
  await guest.reads('map');
});

test('two accommodations in one booking have the texts of their snapshots', async ({ start }) => {
  const guest = await start('da-DK', guests.karin);
  await guest.reads('home-two-houses');
  await guest.openTab('key');
  await guest.reads('key-two-houses');
  await guest.open('Reservation', { bookingReference: '41250043' });
  await guest.reads('booking-two-houses');
});

test('the help for a key that opens only facilities, and for a night lock, shows the texts of its snapshots', async ({
  page,
  start,
}) => {
  const guest = await start('fr-FR', guests.hugo);
  await guest.open('Reservation', { bookingReference: '41250033' });
  await guest.reads('booking-credit');
  // One guest has both bookings, so the app keeps running between the rounds. They read
  // `key-facilities` and `key-night-lock`.
  for (const [doors, bookingReference] of [
    ['facilities', '41250033'],
    ['night-lock', '41250036'],
  ] as const) {
    await guest.open('KeyInstructions', { parkCode: 'PKA', bookingReference });
    // Waits for the questions about the access code and about sharing, so the help must offer
    // these two for both kinds of key.
    await unfoldAnswers(page);
    await guest.reads(`key-${doors}`);
    // Closes the help before the next round opens it again. Otherwise, `unfoldAnswers` could also
    // find the questions of the first round.
    await guest.press('close');
  }
});

test('the evening before the departure shows the texts of its snapshots', {
  tag: '@orlimont',
}, async ({ brand, sandbox, start }) => {
  const isMain = brand === 'tovema';
  const reference = isMain ? '41250041' : '41250021';
  // Places the departure on the day after 16 June. The times follow each other: 10:00 expected,
  // 10:30 at the latest, 22:00 for the facilities and 23:00 for `accommodationLeaveDateTime`.
  const leaves = {
    departureDate: at('2027-06-17 00:00'),
    expectedDepartureDate: at('2027-06-17 10:00'),
    accommodationShouldLeaveDateTime: at('2027-06-17 10:30'),
    accommodationLeaveDateTime: at('2027-06-17 23:00'),
    facilitiesAccessEndDateTime: at('2027-06-17 22:00'),
  };
  await sandbox.state({ bookings: { [reference]: leaves } });
  // The stored values use the same `reference` as the changed booking, so they fit the guest of
  // either brand. For `tovema`, the second key becomes `41250041_checkAccommodationShown`, which
  // marks a popup as already shown and keeps it from covering the screens.
  const guest = await start(isMain ? 'fr-FR' : 'da-DK', isMain ? guests.ida : guests.finn, {
    digital_cleaning_persist: JSON.stringify([{ reference, checked: [], completed: true }]),
    [`${reference}_checkAccommodationShown`]: 'true',
  });
  await guest.reads('home-last-evening');
  await guest.openTab('key');
  await guest.reads('key-last-evening');
  await guest.open('Reservation', { bookingReference: reference });
  await guest.reads('booking-last-evening');
});
