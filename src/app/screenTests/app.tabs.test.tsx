import {
  CONFIRMED_CAMPING_SPOTS,
  DIGITAL_CLEANING_PERSIST,
  MAP_SELECTED_MAP_TYPE_KEY,
  PARK_KEY,
} from '@/core/storageKeys';
import { read } from './driver';
import {
  configureSandbox,
  june,
  restartWithoutCache,
  setUpPhone,
  startApp,
  waitForKeyFailure,
} from './phone';
import { testPresses } from './techniques/presses';
import { leaves, sharedBookings, tab } from './techniques/rows';
import { testTabs } from './techniques/screens';

setUpPhone();

/** Returns sandbox data that changes Karin's two accommodations, which she has booked together. */
const both = (change: object, second = change) => ({
  bookings: { 41250043: change, 41250044: second },
});
const leavesAtNine = { ...leaves, expectedDepartureDate: june(17, '09:00') };
const isPitch = { unitTypeIndicator: 'CAMPING', accommodationCode: 'Comfort' };
const lastMonth = { 777777: { parkCode: 'PKA', accommodationCode: '4B' } };
const prepared = { iceName: 'Kim', checklist: { needsArrivalTime: false } };

const cleaned = Object.entries({ 41250022: true, 41250043: false, 41250044: true }).map(
  ([reference, completed]) => ({ reference, checked: ['beds'], completed }),
);

testTabs([
  { when: 'nobody is signed in' },
  { when: 'nothing is booked', guest: 'dirk' },
  {
    when: 'nothing is booked and the guest selects a park',
    guest: 'dirk',
    steps: ['View the parks', 'Choose a park', 'Hof Münster'],
  },
  { when: 'there are many bookings', guest: 'carla', steps: ['Bookings'] },
  {
    when: 'there are past bookings, one of a friend and one at a resort',
    guest: 'carla',
    stored: sharedBookings('777777'),
    state: { bookings: { 41250018: { parkCode: 'ORX' }, ...lastMonth } },
    steps: ['Bookings', 'Past', 'Book this park again'],
  },
  {
    when: 'the booking of a pitch is cancelled',
    guest: 'carla',
    state: { bookings: { 41250019: { ...isPitch, parkCode: 'PKA' } } },
    steps: ['Bookings', 'Cancelled'],
  },
  {
    when: 'there are two accommodations and one task',
    guest: 'karin',
    state: both({ iceName: 'Kim' }),
  },
  {
    when: 'there are two accommodations and no tasks',
    guest: 'karin',
    state: both(prepared),
  },
  {
    when: 'there are two pitches, one of them without a number, and one task',
    guest: 'karin',
    state: both({ ...isPitch, iceName: 'Kim', unitCode: null }, { ...isPitch, iceName: 'Kim' }),
  },
  {
    when: 'the guest leaves two accommodations, one at nine, and has cleaned the other one',
    guest: 'karin',
    state: both(leavesAtNine, leaves),
    stored: { [DIGITAL_CLEANING_PERSIST]: JSON.stringify(cleaned) },
  },
  {
    when: 'the guest leaves two accommodations at nine',
    guest: 'karin',
    state: both(leavesAtNine),
  },
  {
    when: 'the guest leaves two pitches at nine',
    guest: 'karin',
    state: both({ ...leavesAtNine, ...isPitch }),
  },
  {
    when: 'the guest leaves a pitch with a lock at nine',
    guest: 'jonas',
    state: { bookings: { 41250042: { ...leavesAtNine, lockType: 'SaltoNeo' } } },
    stored: { [CONFIRMED_CAMPING_SPOTS]: '["41250042"]' },
  },
  {
    when: 'a friend has shared a current and a past booking',
    stored: sharedBookings('41250001', '777777'),
    state: { bookings: lastMonth },
    steps: ['Bookings'],
  },
  {
    when: 'a friend has shared a pitch, a cancelled booking and an unknown one',
    stored: sharedBookings('41250002', '41250019', '41259999'),
    steps: ['Bookings'],
  },
  {
    when: 'the guest leaves and a friend has shared a booking',
    guest: 'ida',
    stored: sharedBookings('41250001'),
  },
  {
    when: 'a pitch is booked from tomorrow and a friend has shared an accommodation',
    guest: 'bob',
    stored: sharedBookings('41250011'),
  },
  {
    when: 'the guest enters a booking reference of another system',
    guest: 'dirk',
    steps: ['Add a booking', ['booking-reference', '00012345678']],
  },
  {
    when: 'the only booking is past and the guest enters a possible booking reference',
    guest: 'greta',
    steps: ['Bookings', 'Add a booking', ['booking-reference', '41250099']],
  },
  {
    when: 'the guest opens the details of two accommodations',
    guest: 'karin',
    steps: ['Booking details'],
  },
  {
    when: 'the guest opens the directions to a pitch without a number',
    guest: 'bob',
    steps: ['Directions to the park'],
  },
  {
    when: 'the guest opens the tasks of a locked accommodation',
    guest: 'karin',
    steps: [waitForKeyFailure, 'Digital key', 'Emergency contact'],
  },
  {
    when: 'the park has an app of its own',
    guest: 'anna',
    state: { bookings: { 41250001: { parkCode: 'ORX' } } },
  },
  {
    when: 'there are two accommodations and a later booking with tasks',
    guest: 'karin',
    state: { bookings: { 41250036: { account: 'karin@example.org' } } },
  },
  { when: 'a friend has shared a key', stored: sharedBookings('41250001') },
  {
    when: 'a friend has shared a booking that is cancelled',
    stored: sharedBookings('41250001'),
    state: { bookings: { 41250001: { status: 'CANCELLED' } } },
  },
]);

const interactiveMap = { [MAP_SELECTED_MAP_TYPE_KEY]: 'interactive' };
/** Promotion without an image. The app must show an image of its own instead. */
const groceries = { subcategory: 'groceries', image: null, url: 'https://shop.example' };
testPresses([
  { ...tab('StartTab'), when: 'nobody is signed in', stored: interactiveMap, depth: 0 },
  {
    ...tab('StartTab'),
    when: 'nothing is booked',
    guest: 'dirk',
    stored: interactiveMap,
    depth: 0,
  },
  {
    ...tab('StartTab'),
    when: 'the guest arrives today',
    guest: 'anna',
    stored: interactiveMap,
    depth: 0,
  },
  {
    ...tab('ParkTab'),
    when: 'the guest has a pitch and looks at another park',
    depth: 0,
    guest: 'bob',
    stored: { ...interactiveMap, [PARK_KEY]: 'PKB' },
    state: {
      bookings: { '41250002': { status: 'ARRIVED' } },
      parks: { PKB: { interactiveMapEnabled: true } },
      promotions: { PKA: [{ category: 'fb', elements: [groceries] }] },
    },
  },
]);

test.each([
  ['reservations', 'anna'],
  ['reservation', 'anna'],
  ['park', 'bob'],
  // This guest isn't signed in, and has only a shared key.
  ['reservationMeta', undefined],
])(
  'StartTab shows the same content as its snapshot when the %s query fails',
  async (operation, guest) => {
    await startApp({ guest, stored: guest ? {} : sharedBookings('41250001') });
    await configureSandbox('next', { operation, status: 500, times: 99 });
    await restartWithoutCache();
    const shown = read({ isOpenTabOnly: true });
    const texts = shown.slice(0, shown.indexOf('Home'));
    expect(`\n${texts.join('\n')}\n`).toMatchSnapshot();
  },
);
