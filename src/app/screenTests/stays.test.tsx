/*
 * Starts the app as a certain guest with changed sample data, goes to a page and compares what can
 * be read and pressed there with snapshots. `open` brings the phone and the app into the state a
 * row describes, and `look` adds the reading. The tabs are compared with `usual`, the lines of a
 * guest with one house, so their snapshots hold differences only, while other pages are recorded
 * whole. The last test sends changes through lost and refused answers, steering `service.trouble`
 * and emptying the shared `sideEffects` as it goes.
 */
import {
  CONFIRMED_CAMPING_SPOTS,
  DIGITAL_CLEANING_PERSIST,
  META_RESERVATIONS_KEY,
} from '@/core/storageKeys';
import { deviceInfo } from '@/platform/deviceInfo';
import {
  controls,
  go,
  isDisabled,
  open as openPage,
  press,
  pressThreeTimes,
  read,
  type Step,
} from './page';
import {
  configureSandbox,
  june,
  service,
  setUpPhone,
  sideEffects,
  startApp,
  waitForKeyFailure,
  waitUntilIdle,
} from './phone';

setUpPhone();

/**
 * The name becomes part of the test title, and Jest files snapshots under that title, so renaming
 * a row calls for a new snapshot.
 */
interface Stay {
  name: string;
  /**
   * The rows that leave it out all have `shared` bookings: they are about a friend's stay on a
   * phone for which no guest is named.
   */
  guest?: string;
  /** Changes of the sample bookings, by their numbers. */
  bookings?: Record<string, object>;
  parks?: Record<string, object>;
  /** What lies on the phone already: shared stays, pitches that are confirmed, houses that are clean. */
  shared?: string[];
  confirmed?: string[];
  /** Whether its guests have said that they are done. */
  cleaned?: Record<string, boolean>;
  isTablet?: boolean;
  /** Without one it is about the tabs. */
  route?: string;
  params?: object;
  steps?: Step[];
}

/**
 * Without a list the spread adds no key at all, as on a phone that has never stored anything. An
 * empty list would be stored as '[]'.
 */
const keep = (key: string, list?: unknown[]) => (list ? { [key]: JSON.stringify(list) } : {});

async function open({ guest, bookings = {}, parks = {}, ...stay }: Stay) {
  // Sets false as well, so that a row after the one with the tablet doesn't inherit its answer.
  jest.spyOn(deviceInfo, 'isTablet').mockReturnValue(stay.isTablet ?? false);
  const dates = { arrivalDate: june(16), departureDate: june(20) };
  // Object keys come out as strings, so `cleaned: { 41250043: false }` is stored with the
  // reference '41250043', the beds ticked and `completed` false. Shared stays all get the same
  // dates, whatever their booking says.
  const stored = {
    ...keep(
      META_RESERVATIONS_KEY,
      stay.shared?.map(bookingReference => ({ bookingReference, ...dates })),
    ),
    ...keep(CONFIRMED_CAMPING_SPOTS, stay.confirmed),
    ...keep(
      DIGITAL_CLEANING_PERSIST,
      stay.cleaned &&
        Object.entries(stay.cleaned).map(([reference, completed]) => ({
          reference,
          checked: ['beds'],
          completed,
        })),
    ),
  };
  await startApp('en-US', guest, { state: { bookings, parks }, stored });
  // Looks at the first step only. A row that goes to the digital key later on would not wait for
  // the failure here.
  if (stay.steps?.[0] === 'Digital key') await waitForKeyFailure();
  await openPage(stay.route ?? 'BottomTabs', stay.params);
  await go(...(stay.steps ?? []));
}

/** What stands on the page, and what can be pressed there. */
async function look(stay: Stay) {
  // Reading has to wait until the last step is done. The side effects come first, and only for
  // rows with steps, then the text and then the controls, where one that can't be pressed ends in
  // '(off)'.
  await open(stay);
  return [
    ...(stay.steps ? sideEffects : []),
    ...read(),
    ...[...controls()].map(([each, control]) => (isDisabled(control) ? `${each} (off)` : each)),
  ];
}

/** Each line as often as the others don't have it. */
function without(lines: string[], others: string[]) {
  // A copy, because matches are removed below and `usual`, which the tab tests share, must stay
  // whole.
  const rest = [...others];
  return lines.filter(line => {
    const place = rest.indexOf(line);
    // Uses up one match per line. For the lines a, a, b against a single a, the first a is dropped
    // while the second a and b remain; without this both would go.
    if (place >= 0) rest.splice(place, 1);
    return place < 0;
  });
}

/**
 * The line breaks at both ends put the first and the last line on rows of their own in the
 * snapshot.
 */
const write = (lines: string[]) => `\n${lines.join('\n')}\n`;

/**
 * Filled once before the tests and only read after that. The tables are built earlier, when it is
 * still undefined, so only the body of a test can use it.
 */
let usual: string[];
beforeAll(async () => {
  usual = await look({ name: 'one house', guest: 'anna' });
});
test('the tabs of somebody with one house', () => {
  expect(write(usual)).toMatchSnapshot();
});

/** Karin's two houses, which she has booked together. */
const both = (change: object, second = change) => ({ 41250043: change, 41250044: second });
const leaves = {
  status: 'ARRIVED',
  holidayStarted: true,
  arrivalDate: june(13),
  departureDate: june(17),
  accommodationShouldLeaveDateTime: june(17, '10:30'),
  featuresEnabled: { checkoutNow: true },
};
/**
 * The guest's own plan, 9:00, lies before the limit of 10:30.
 */
const leavesAtNine = { ...leaves, expectedDepartureDate: june(17, '09:00') };
const isPitch = { unitTypeIndicator: 'CAMPING', accommodationCode: 'Comfort' };
const lastMonth = { 777777: { parkCode: 'PKA', accommodationCode: '4B' } };
/**
 * With the emergency contact named and no arrival time needed, nothing is left to do. `iceName`
 * alone leaves one task, which is how the rows with 'one task' differ.
 */
const prepared = { iceName: 'Kim', checklist: { needsArrivalTime: false } };

// No row has a route, so each one opens the tabs. `both` with one argument changes the two houses
// alike; a second argument sets them apart.
test.each<Stay>([
  { name: 'nothing booked', guest: 'dirk' },
  {
    name: 'nothing booked, and a park to look at',
    guest: 'dirk',
    steps: ['View the parks', 'Choose a park', 'Hof Münster'],
  },
  { name: 'many bookings', guest: 'carla', steps: ['Bookings'] },
  {
    name: 'bookings that are over, one of them a friend’s, and one at a resort',
    guest: 'carla',
    shared: ['777777'],
    bookings: { 41250018: { parkCode: 'ORX' }, ...lastMonth },
    steps: ['Bookings', 'Past', 'Book this park again'],
  },
  {
    name: 'a pitch that was called off',
    guest: 'carla',
    bookings: { 41250019: { ...isPitch, parkCode: 'PKA' } },
    steps: ['Bookings', 'Cancelled'],
  },
  { name: 'two houses and one task', guest: 'karin', bookings: both({ iceName: 'Kim' }) },
  { name: 'two houses and nothing to do', guest: 'karin', bookings: both(prepared) },
  {
    name: 'two pitches, one of them without a number, and one task',
    guest: 'karin',
    bookings: both({ ...isPitch, iceName: 'Kim', unitCode: null }, { ...isPitch, iceName: 'Kim' }),
  },
  {
    name: 'two houses to leave, one of them at nine, the other one clean',
    guest: 'karin',
    bookings: both(leavesAtNine, leaves),
    cleaned: { 41250022: true, 41250043: false, 41250044: true },
  },
  { name: 'two houses to leave at nine', guest: 'karin', bookings: both(leavesAtNine) },
  {
    name: 'two pitches to leave at nine',
    guest: 'karin',
    bookings: both({ ...leavesAtNine, ...isPitch }),
  },
  {
    name: 'a pitch with a lock to leave at nine',
    guest: 'jonas',
    bookings: { 41250042: { ...leavesAtNine, lockType: 'SaltoNeo' } },
    confirmed: ['41250042'],
  },
  {
    name: 'a friend’s house, and one of last month',
    shared: ['41250001', '777777'],
    bookings: lastMonth,
    steps: ['Bookings'],
  },
  {
    name: 'a friend’s pitch, one’s house that was called off, and one that nobody knows',
    shared: ['41250002', '41250019', '41259999'],
    steps: ['Bookings'],
  },
  { name: 'a house to leave, and a friend’s', guest: 'ida', shared: ['41250001'] },
  { name: 'a friend’s house, and a pitch from tomorrow', guest: 'bob', shared: ['41250011'] },
  {
    name: 'a booking number of another system',
    guest: 'dirk',
    steps: ['Add a booking', ['booking-reference', '00012345678']],
  },
  {
    name: 'nothing but a stay that is over, and a booking number that may be right',
    guest: 'greta',
    steps: ['Bookings', 'Add a booking', ['booking-reference', '41250099']],
  },
  { name: 'two houses, and their details', guest: 'karin', steps: ['Booking details'] },
  { name: 'a pitch without a number yet', guest: 'bob', steps: ['Directions to the park'] },
  {
    name: 'two houses, and the tasks of a closed one',
    guest: 'karin',
    steps: ['Digital key', 'Emergency contact'],
  },
])('with $name the tabs are different', async stay => {
  const lines = await look(stay);
  // Lines that the usual tabs have and these lack, marked so that they can't be taken for new
  // ones. Order isn't compared: a line that has only moved appears in neither list.
  const lost = without(usual, lines).map(line => `without ${line}`);
  expect(write([...without(lines, usual), ...lost])).toMatchSnapshot();
});

const stayOf = (bookingReference: string) => ({
  route: 'Reservation',
  params: { bookingReference },
});
const companyOf = (bookingReference: string) => ({
  route: 'TravelCompany',
  params: { bookingReference },
});
const houseOf = (bookingReference: string) => ({
  route: 'Accommodation',
  params: { bookingReference },
});
/**
 * Needs the address form to be open, so 'another address' comes before it. 'Add' takes the address
 * over, and in the table of changes 'Save' follows as the button that sends it.
 */
const dam: Step[] = [
  ['postalCode', '1000 AA'],
  ['houseNumber', '1'],
  ['streetName', 'Dam'],
  ['city', 'Ede'],
  'Add',
];
const carlas = { bookingReference: '41250011' };
/**
 * The last test has its own `next`, the steps of its row, which hides this one there.
 */
const next = { bookingReference: '41250013' };
/**
 * Has neither plans nor features, so each row adds the part it is about. The row for booking
 * 41250013 also replaces the code with HM4.
 */
const house = { code: '4B', name: 'Forest house' };

// The birthdate counts seconds, hence the division by 1000. Months count from 0 in `Date.UTC`, so
// (1948, 4, 3) is 3 May 1948, and the result is negative because it lies before 1970.
test.each<Stay>([
  { name: 'a stay on a tablet', guest: 'anna', ...stayOf('41250001'), isTablet: true },
  {
    name: 'a stay that is over',
    guest: 'carla',
    ...stayOf('41250017'),
    steps: ['Book this park again'],
  },
  { name: 'a stay that was called off', guest: 'carla', ...stayOf('41250019') },
  {
    name: 'a stay that was left this morning',
    guest: 'ida',
    ...stayOf('41250041'),
    bookings: { 41250041: { status: 'DEPARTED' } },
  },
  {
    name: 'a stay to leave on its last evening',
    guest: 'jonas',
    ...stayOf('41250042'),
    bookings: { 41250042: { expectedDepartureDate: june(20, '23:59') } },
  },
  { name: 'a friend’s stay', shared: ['41250001'], ...stayOf('41250001') },
  {
    name: 'a friend’s very pitch, which may be removed',
    shared: ['41250042'],
    ...stayOf('41250042'),
    bookings: { 41250042: { unitCodeIsPreference: true } },
    steps: ['Remove shared booking'],
  },
  {
    name: 'one of two houses to leave, which the guest owns',
    guest: 'karin',
    ...stayOf('41250043'),
    bookings: both({ ...leaves, isOwner: true, pendingPayment: 40 }),
  },
  {
    name: 'one of two houses, and its own arrival time',
    guest: 'karin',
    ...stayOf('41250044'),
    steps: ['Arrival time'],
  },
  {
    name: 'this very pitch, with a lock, to leave',
    guest: 'jonas',
    ...stayOf('41250042'),
    bookings: { 41250042: { ...leaves, lockType: 'SaltoNeo', unitCodeIsPreference: true } },
  },
  {
    name: 'a pitch without a number and extras, to check in at',
    guest: 'jonas',
    ...stayOf('41250042'),
    bookings: {
      41250042: {
        unitCode: null,
        accommodationReadyDateTime: 1,
        featuresEnabled: { extras: false },
      },
    },
    steps: ['Check in now'],
  },
  {
    name: 'somebody who travels alone',
    guest: 'anna',
    ...companyOf('41250001'),
    bookings: { 41250001: { totalGuests: 1 } },
  },
  {
    name: 'the contact person, who is a grandmother',
    guest: 'hugo',
    ...companyOf('41250033'),
    bookings: { 41250033: { mainTenant: { birthdate: Date.UTC(1948, 4, 3) / 1000 } } },
    steps: ['Iris'],
  },
  {
    name: 'a companion of whom nothing is known',
    guest: 'anna',
    ...companyOf('41250001'),
    bookings: { 41250001: { totalGuests: 4 } },
    steps: ['Companion 3'],
  },
  {
    name: 'an address in part, in a country that the app has no name for',
    guest: 'anna',
    ...companyOf('41250001'),
    bookings: { 41250001: { mainTenant: { address: { country: { code: 'FO' } } } } },
    steps: [
      'Ben',
      'another address',
      ['postalCode', '1000 AA'],
      ['houseNumber', '1'],
      ['city', 'Ede'],
    ],
  },
  {
    name: 'the next stay’s house with plans alone',
    guest: 'carla',
    ...houseOf('41250013'),
    parks: { PKC: { unitTypes: [{ ...house, code: 'HM4', indoorMaps: ['/plan.png'] }] } },
  },
  {
    name: 'a house with words alone',
    guest: 'anna',
    ...houseOf('41250001'),
    parks: {
      PKA: {
        unitTypes: [
          { ...house, featureGroups: [{ name: 'Inside', features: [{ name: 'Sauna' }] }] },
        ],
      },
    },
  },
  {
    name: 'what a pitch offers',
    guest: 'jonas',
    ...houseOf('41250042'),
    steps: ['Campsite'],
  },
  {
    name: 'a new address, where none is known',
    guest: 'anna',
    ...companyOf('41250001'),
    bookings: { 41250001: { mainTenant: { address: null } } },
    steps: ['Cas', 'another address'],
  },
  {
    name: 'a new address for a German, at a German park',
    guest: 'carla',
    ...companyOf('41250013'),
    steps: ['Tomas', 'another address', ...dam, 'Change'],
  },
  {
    name: 'the keys of two houses that were booked together, after other stays',
    guest: 'carla',
    route: 'KeyShare',
    params: { bookingReference: '41250015', combiReference: 'C4125', showAllInCombi: true },
  },
  {
    name: 'how a friend’s key works',
    shared: ['41250001'],
    route: 'KeyInstructions',
    params: { bookingReference: '41250001', parkCode: 'PKA' },
  },
  { name: 'the next stay’s access code', guest: 'carla', route: 'PinCode', params: next },
  { name: 'extras during the stay', guest: 'carla', route: 'Products', params: carlas },
  {
    name: 'an extra that is paid',
    guest: 'carla',
    route: 'ExtraDetail',
    params: { ...carlas, productId: 'breakfast' },
  },
  {
    name: 'an extra of somebody who gets money back',
    guest: 'carla',
    route: 'ExtraDetail',
    params: { ...carlas, productId: 'breakfast' },
    bookings: { 41250011: { pendingPayment: -40 } },
  },
  {
    name: 'a check-out from a pitch',
    guest: 'jonas',
    ...stayOf('41250042'),
    bookings: { 41250042: { ...leaves, lockType: 'SaltoNeo' } },
    steps: ['Check out now'],
  },
  {
    name: 'a check-out that has to be paid first',
    guest: 'ida',
    ...stayOf('41250041'),
    bookings: {
      41250041: { pendingPayment: 40, currency: 'GBP', checklist: { needsToPay: true } },
    },
    steps: ['Check out now', 'Check out'],
  },
  {
    name: 'a check-out that brings money back',
    guest: 'ida',
    ...stayOf('41250041'),
    bookings: { 41250041: { pendingPayment: -40 } },
    steps: ['Check out now', 'Check out'],
  },
  {
    name: 'an owner’s check-out from one house to the next, with something to pay',
    guest: 'ida',
    ...stayOf('41250041'),
    bookings: {
      41250041: { isOwner: true, pendingPayment: 40 },
      41250001: { account: 'ida@example.org' },
    },
    steps: ['Check out now', 'Check out'],
  },
])('the page of $name', async stay => {
  expect(write(await look(stay))).toMatchSnapshot();
});

const pitch = { guest: 'jonas', ...stayOf('41250042') };
const anna = { guest: 'anna', ...companyOf('41250001') };

/**
 * `steps` only fill in the form here. The test presses `button` itself, because it counts what
 * goes out after each press.
 */
interface Change extends Stay {
  button: string;
  /** What the guest puts right before it works, and what is changed in the same way after that. */
  correction: Step[];
  /**
   * Without it the test ends after three requests instead of four.
   */
  next?: Step[];
}

/** Of what is known already each changes one part. */
const changes: Change[] = [
  {
    name: 'a contact’s name',
    ...pitch,
    steps: ['Emergency', ['ice-name', 'Kim']],
    button: 'Save',
    correction: [['ice-name', 'Tom']],
    next: ['Emergency', ['ice-phone', '0687654321']],
  },
  {
    name: 'a contact’s phone',
    ...pitch,
    steps: ['Emergency', ['ice-phone', '0612345678']],
    button: 'Save',
    correction: [['ice-phone', '0687654321']],
    next: ['Emergency', ['ice-name', 'Kim']],
  },
  {
    name: 'an arrival time',
    ...pitch,
    steps: ['Arrival time', '17:00 - 18:00'],
    button: 'Save',
    // The sheet closes on what the booking says now.
    correction: ['Arrival time', '18:00 - 20:00'],
    next: ['Arrival time', '16:00 - 17:00'],
  },
  {
    name: 'a departure time',
    ...pitch,
    bookings: { 41250042: { expectedDepartureDate: june(21, '07:29') } },
    steps: ['Departure time', '21 Jun', '8:30'],
    button: 'Save',
    correction: ['Close', '20 Jun', 'Evening'],
    next: ['Departure time', '21 Jun', 'Before 7:30'],
  },
  {
    name: 'a companion’s name',
    ...anna,
    steps: ['Ben', ['first-name', 'Benno']],
    button: 'Save',
    correction: [['first-name', 'Bernd']],
    next: ['Cas', ['first-name', 'Casper']],
  },
  {
    name: 'a companion’s address',
    ...anna,
    steps: ['Ben', 'another address', ...dam],
    button: 'Save',
    correction: ['Change', ['city', 'Edam'], 'Add'],
    next: ['Cas', ['first-name', 'Casper']],
  },
  {
    name: 'a booking',
    guest: 'dirk',
    steps: ['Add a booking', ['booking-reference', '41250098']],
    button: 'Add',
    correction: [['booking-reference', '41250099']],
  },
];

// Goes through up to four rounds: the answer gets lost, the service refuses, the correction works
// and the next change works.
test.each(changes)(
  '$name goes out once for two quick presses, is told when it got lost or was turned down, and can be put right',
  async ({ button, correction, next, ...stay }) => {
    // A row that fails halfway can leave the trouble switched on, and the next row would then
    // start with it.
    service.trouble = undefined;
    await open(stay);
    const lines: string[] = [];
    const send = async (isToFail: boolean) => {
      // Empties the array in place, since it belongs to the phone module and can't be replaced
      // from here. What the steps before have set off must not count for this press.
      sideEffects.length = 0;
      // `lines` is empty only in the first round, which presses three times in quick succession
      // and may still send just one request. Later rounds press once.
      await (lines.length > 0 ? press : pressThreeTimes)(`button ${button}`);
      // It takes some seconds to look whether it has arrived.
      for (let wait = 0; wait < 3; wait++) await waitUntilIdle();
      const sent = sideEffects.filter(effect => effect.startsWith('sends'));
      expect(sent).toHaveLength(1);
      // The notice can arrive as a side effect or stand on the page, so both are searched. The
      // comparison works both ways: a success that still shows the notice fails too.
      expect([...sideEffects, ...read()].join().includes('didn’t work')).toBe(isToFail);
      lines.push(...sent);
    };
    service.trouble = 'lost';
    await send(true);
    // Taken back before the second round, so that the refusal can reach the app as an answer.
    service.trouble = undefined;
    // A notice may stand before the form.
    if (!controls().has(`button ${button}`)) await go('Close');
    // The list holds a single line so far, which starts with 'sends', so the second word is the
    // operation.
    const [, operation] = `${lines}`.split(' ');
    // The service now answers, but says no. Nothing takes this back, and the correction below is
    // expected to work, so it has to apply to one request only.
    await configureSandbox('next', { operation, data: { success: false } });
    await send(true);
    for (const steps of [correction, next]) {
      if (!steps) continue;
      await go(...steps);
      await send(false);
    }
    // Holds one request per round, in order, so it also fixes what the repeated and the corrected
    // requests contain.
    expect(write(lines)).toMatchSnapshot();
  },
);
