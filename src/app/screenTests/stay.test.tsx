/*
 * Describes guests' stays as tables of rows and gives them to shared test helpers, one for each
 * kind of behaviour: single screens, failed changes, wrong input, longer sequences and updates of
 * open screens. A row names a guest, changes of the sample bookings and parks by number or code,
 * and the steps to take. Constants between the tables are spread into rows that share a situation.
 * The tests at the end start the app themselves, for scanned pitch codes and the cleaning list.
 */
import { linkRouter } from '@/core/linkRouter';
import { go, open, openAbove, read, wait } from './driver';
import { june, setUpPhone, startApp } from './phone';
import { testFailedMutations } from './techniques/failures';
import { followLink } from './techniques/links';
import { leaves, tab } from './techniques/rows';
import { testScreens } from './techniques/screens';
import { loseResponses, named, sendResponses, testSteps, testWrongInput } from './techniques/steps';
import { testOpenScreensUpdate } from './techniques/updates';

setUpPhone();

/**
 * The number is a string here but a bare number as a key under `state.bookings`. JavaScript turns
 * such keys into strings, so both name the same booking, and they must match for a row's changes
 * to reach the page it opens.
 */
const booking = (bookingReference: string) => ({
  route: 'Reservation',
  params: { bookingReference },
});
const jonasPitch = { ...booking('41250042'), guest: 'jonas' };

// Three rows take booking 41250041 through the same steps and differ only in `state`. A
// `pendingPayment` of 40 with `needsToPay` means paying first, -40 means money back, and 40 with
// `isOwner` is an open bill. The last one also moves booking 41250001 to Ida's account, as her
// next accommodation.
testScreens([
  {
    ...booking('41250044'),
    when: 'the guest opens the arrival time of one of two accommodations',
    guest: 'karin',
    steps: ['Arrival time'],
  },
  {
    ...jonasPitch,
    when: 'the guest checks in at a pitch without a number and extras',
    state: {
      bookings: {
        41250042: {
          unitCode: null,
          accommodationReadyDateTime: 1,
          featuresEnabled: { extras: false },
        },
      },
    },
    steps: ['Check in now'],
  },
  {
    ...jonasPitch,
    when: 'the guest checks out from a pitch',
    state: { bookings: { 41250042: { ...leaves, lockType: 'SaltoNeo' } } },
    steps: ['Check out now'],
  },
  {
    ...booking('41250041'),
    when: 'the guest has to pay before the check-out',
    guest: 'ida',
    state: {
      bookings: {
        41250041: { pendingPayment: 40, currency: 'GBP', checklist: { needsToPay: true } },
      },
    },
    steps: ['Check out now', 'Check out'],
  },
  {
    ...booking('41250041'),
    when: 'the guest gets money back at the check-out',
    guest: 'ida',
    state: { bookings: { 41250041: { pendingPayment: -40 } } },
    steps: ['Check out now', 'Check out'],
  },
  {
    ...booking('41250041'),
    when: 'an owner with an open bill checks out and moves to the next accommodation',
    guest: 'ida',
    state: {
      bookings: {
        41250041: { isOwner: true, pendingPayment: 40 },
        41250001: { account: 'ida@example.org' },
      },
    },
    steps: ['Check out now', 'Check out'],
  },
]);

// `steps` fill in the form, `button` sends it, `correction` changes the input after a failure and
// `next` makes a different change afterwards. In the first row that is Kim, then Tom, then only
// the phone number. `next` always begins by opening the form again.
testFailedMutations([
  {
    ...jonasPitch,
    when: 'the guest changes the name of the emergency contact',
    steps: ['Emergency', ['ice-name', 'Kim']],
    button: 'Save',
    correction: [['ice-name', 'Tom']],
    next: ['Emergency', ['ice-phone', '0687654321']],
  },
  {
    ...jonasPitch,
    when: 'the guest changes the phone number of the emergency contact',
    steps: ['Emergency', ['ice-phone', '0612345678']],
    button: 'Save',
    correction: [['ice-phone', '0687654321']],
    next: ['Emergency', ['ice-name', 'Kim']],
  },
  {
    ...jonasPitch,
    when: 'the guest changes the arrival time',
    steps: ['Arrival time', '17:00 - 18:00'],
    button: 'Save',
    // Opens the bottom sheet again, because it closes when the service rejects an arrival time.
    correction: ['Arrival time', '18:00 - 20:00'],
    next: ['Arrival time', '16:00 - 17:00'],
  },
  {
    ...jonasPitch,
    when: 'the guest changes the departure time',
    state: { bookings: { 41250042: { expectedDepartureDate: june(21, '07:29') } } },
    steps: ['Departure time', '21 Jun', '8:30'],
    button: 'Save',
    correction: ['Close', '20 Jun', 'Evening'],
    next: ['Departure time', '21 Jun', 'Before 7:30'],
  },
]);

testWrongInput([
  {
    ...booking('41250001'),
    form: 'an emergency contact',
    guest: 'anna',
    steps: ['Emergency'],
  },
]);

/** Changes that turn another guest's booking into a second booking of Jonas. */
const neighbour = { account: 'jonas@example.org', arrivalDate: june(16), departureDate: june(21) };
/**
 * Key order matters. The dates after the spread replace those of `neighbour`, so the stay runs
 * from 13 to 17 June instead of 16 to 21, and only the account is taken over.
 */
const pitchToLeave = {
  ...neighbour,
  lockType: 'SaltoNeo',
  status: 'ARRIVED',
  arrivalDate: june(13),
  departureDate: june(17),
  accommodationShouldLeaveDateTime: june(17, '11:00'),
};
const toCheckOut = {
  status: 'ARRIVED',
  arrivalDate: june(13),
  departureDate: june(17),
  accommodationShouldLeaveDateTime: june(17, '10:30'),
  featuresEnabled: { checkoutNow: true },
};
/**
 * The arrow function puts the opening off until the step's turn comes. A direct call would run
 * while the tables are being built, before the app has started.
 */
const openOther = named('(opens the other booking)', () =>
  open('Reservation', { bookingReference: '41250044' }),
);

// With two pitches to leave, `checkoutNow` is on for the second alone, so 'Check out now' can only
// mean that one. In the row with the failed check-out, `loseResponses()` has to stand right before
// the first 'Check out' and `sendResponses` before the second, or the wrong attempt would fail.
testSteps([
  {
    ...jonasPitch,
    when: 'the guest selects one departure day after the other',
    steps: ['Departure time', '20 Jun', 'Evening', '21 Jun', '8:30', '20 Jun'],
  },
  {
    ...tab('StartTab'),
    when: 'the guest checks in at two pitches and the reception has checked in the second',
    guest: 'jonas',
    state: {
      bookings: {
        41250002: { ...neighbour, accommodationReadyDateTime: 1 },
        41250042: { accommodationReadyDateTime: 1, status: 'ARRIVED' },
      },
    },
    steps: [
      'Check in now',
      'checkbox',
      'Check in',
      'Close',
      'Check in now',
      'checkbox',
      'Check in',
      'Close',
    ],
  },
  {
    ...tab('StartTab'),
    when: 'the guest checks out from the second of two pitches',
    guest: 'jonas',
    state: {
      bookings: {
        41250002: { ...pitchToLeave, featuresEnabled: { checkoutNow: false } },
        41250042: { ...pitchToLeave, featuresEnabled: { checkoutNow: true } },
      },
    },
    steps: [
      'Before you leave',
      'Departure time',
      'Tomorrow',
      '9:30 - 11',
      'Save',
      'Close',
      'Check out now',
      'Check out',
    ],
  },
  {
    ...booking('41250043'),
    when: 'the first check-out fails and the guest then leaves two accommodations',
    guest: 'karin',
    state: { bookings: { 41250043: toCheckOut, 41250044: toCheckOut } },
    steps: [
      'Check out now',
      loseResponses(),
      'Check out',
      'Close',
      sendResponses,
      'Check out',
      openOther,
      'Check out now',
      'Check out',
    ],
  },
  {
    ...booking('41250011'),
    when: 'the guest reports damage at a park without WhatsApp',
    guest: 'carla',
    state: {
      bookings: { 41250012: { arrivalDate: june(13), departureDate: june(20) } },
      parks: {
        // The app has no text for the task "sauna", so it must leave this task out.
        PKA: { whatsapp: null, digitalCleaningTasks: ['beds', 'garbage', 'sauna'] },
        PKB: { digitalCleaningTasks: ['beds'] },
      },
    },
    steps: [
      'Tidying up',
      'Cancel',
      'Report damage',
      '+31',
      'Cancel',
      'Check out now',
      'Contact reception',
    ],
  },
  {
    ...tab('StartTab'),
    when: 'two bookings at the same time have tasks',
    guest: 'lars',
    steps: ['A few steps to go'],
  },
]);

const openBooking = (bookingReference: string) => openAbove('Reservation', { bookingReference });
/**
 * The tests play on 16 June, so a departure on 17 June is what the step 'Tomorrow' selects.
 */
const ida = {
  guest: 'ida',
  state: {
    bookings: {
      41250041: {
        departureDate: june(17),
        accommodationShouldLeaveDateTime: june(17, '10:30'),
      },
    },
  },
};
/**
 * Jonas has two pitches, one in booking 41250002 and one in booking 41250042. The tests change only
 * the second booking while the app is open.
 */
const jonas = {
  guest: 'jonas',
  state: {
    bookings: {
      41250002: { account: 'jonas@example.org', arrivalDate: june(16) },
      41250042: { accommodationReadyDateTime: 1 },
    },
  },
};
/**
 * The link is the same for each pitch; `details` tells them apart, as in 'PKA-014' and 'PKA-013'.
 */
const pitchLink = 'https://go.tovema.example/x/ijn79s4b';
/**
 * Hands the link to the router directly, with no camera involved. The object has only the `data`
 * part, and `as never` gets it past the type check. As a function it can wait in `act` until the
 * booking page is open.
 */
const scanPitch = async () =>
  linkRouter.processLink({ data: { link: pitchLink, details: 'PKA-014' } } as never);

// `steps` prepare the page, `act` makes the change and `shows` is the text expected after it. Two
// rows scan the same code and differ in whether Jonas has the status ARRIVED already. The last row
// presses nothing: its pitch becomes ready at 15:00 merely because time passes.
testOpenScreensUpdate([
  {
    after: 'the guest names an emergency contact',
    steps: [openBooking('41250001'), 'Emergency', ['ice-name', 'Kim'], ['ice-phone', '0612345678']],
    act: ['Save'],
    shows: 'Kim',
  },
  {
    after: 'the guest selects an arrival time',
    steps: [openBooking('41250001'), 'Arrival time', '16:00 - 17:00'],
    act: ['Save'],
    shows: 'Expected arrival: from 16:00 - 17:00',
  },
  {
    ...ida,
    after: 'the guest selects a departure time',
    steps: [openBooking('41250041'), 'Departure time', 'Tomorrow', 'Before 7:30'],
    act: ['Save'],
    shows: 'Tomorrow before 7:30',
  },
  {
    ...ida,
    after: 'the guest checks out',
    steps: [openBooking('41250041'), 'Check out now'],
    act: ['Check out'],
    shows: 'Checked out',
  },
  {
    ...jonas,
    after: 'the guest checks in',
    steps: [openBooking('41250042'), 'Check in', 'checkbox'],
    act: ['Check in'],
    shows: 'Checked in',
  },
  {
    ...jonas,
    after: 'the guest scans the code of the second pitch',
    steps: [openBooking('41250042')],
    act: [scanPitch, 'Close'],
    shows: 'Checked in',
  },
  {
    guest: 'jonas',
    state: { bookings: { 41250042: { status: 'ARRIVED' } } },
    after: 'a guest scans the code of a pitch where the reception has checked them in',
    steps: [openBooking('41250042')],
    act: [scanPitch, 'Got it'],
    shows: '[arrival-camping]',
  },
  {
    after: 'a pitch becomes ready',
    guest: 'jonas',
    state: { bookings: { 41250042: { accommodationReadyDateTime: june(16, '15:00') } } },
    steps: [openBooking('41250042')],
    act: [wait(60)],
    shows: 'Let us know you’re here',
  },
]);

/**
 * The row about payment needs a stay that starts today, or the date would be a reason of its own
 * against the check-in.
 */
const today = { arrivalDate: june(16) };
// Several reasons can hold at once, as for a guest who has checked in and scans pitch 013. The
// snapshots therefore also fix which reason such a guest is told.
test.each([
  { when: 'it is the code of another pitch', pitch: '013' },
  { when: 'the booking starts tomorrow', pitch: '012' },
  {
    when: 'the time of the check-in isn’t known',
    pitch: '012',
    booking: { accommodationReadyDateTime: null },
  },
  { when: 'the guest has checked in', pitch: '012', booking: { status: 'ARRIVED' } },
  {
    when: 'the guest has checked in and it is the code of another pitch',
    pitch: '013',
    booking: { status: 'ARRIVED' },
  },
  {
    when: 'the guest still has to pay',
    pitch: '012',
    booking: {
      ...today,
      accommodationReadyDateTime: 1,
      checklist: { needsToPay: true },
      pendingPayment: 10,
    },
  },
  { when: 'the guest has no booking', pitch: '012', guest: 'greta' },
])('scanning the code of a pitch shows why the guest can’t be checked in when $when', async row => {
  // A row without `booking` keeps the sample booking as it is, and Bob scans unless the row names
  // somebody else.
  const { pitch, booking = {}, guest = 'bob' } = row;
  await startApp({ guest, state: { bookings: { 41250002: booking } } });
  expect(await followLink({ link: pitchLink, details: `PKA-${pitch}` })).toMatchSnapshot();
});

// 'Floors' is pressed twice, which ticks the box and clears it again, so four boxes are pressed
// and three stay ticked.
test('the cleaning list marks only the tasks that the guest has pressed', async () => {
  await startApp({ guest: 'ida' });
  await open('Reservation');
  await go('Tidying up', 'Beds', 'Floors', 'Dishwasher', 'Rubbish sorted', 'Floors');
  // Comparing the whole filtered list also fails when a box is ticked that nobody pressed, which a
  // check for each name would miss.
  expect(read().filter(words => words.startsWith('(x) checkbox'))).toEqual([
    expect.stringContaining('Beds'),
    expect.stringContaining('Dishwasher'),
    expect.stringContaining('Rubbish sorted'),
  ]);
});
