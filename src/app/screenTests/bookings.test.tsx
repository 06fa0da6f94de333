import { fireEvent } from '@testing-library/react-native';
import { go, inputs, open, openAbove, pullDown, type Step, wait } from './driver';
import {
  comeBack,
  configureSandbox,
  june,
  restartWithoutCache,
  sentMutations,
  setUpPhone,
  startApp,
  waitUntilIdle,
} from './phone';
import { testFailedMutations, testFailedQueries } from './techniques/failures';
import { leaves, sharedBookings, tab } from './techniques/rows';
import { testScreens } from './techniques/screens';
import { answerAlert, named, seconds, testSteps, testWrongInput, turn } from './techniques/steps';
import { testOpenScreensUpdate } from './techniques/updates';

setUpPhone();

const booking = (bookingReference: string) => ({
  route: 'Reservation',
  params: { bookingReference },
});
const travelParty = (bookingReference: string) => ({
  route: 'TravelCompany',
  params: { bookingReference },
});
const accommodation = (bookingReference: string) => ({
  route: 'Accommodation',
  params: { bookingReference },
});

const owned = { ...leaves, isOwner: true, pendingPayment: 40 };
const dam: Step[] = [
  ['postalCode', '1000 AA'],
  ['houseNumber', '1'],
  ['streetName', 'Dam'],
  ['city', 'Ede'],
  'Add',
];
const house = { code: '4B', name: 'Forest house' };
const breakfast = { bookingReference: '41250011', productId: 'breakfast' };

testScreens([
  { ...booking('41250001'), when: 'the device is a tablet', guest: 'anna', isTablet: true },
  {
    ...booking('41250017'),
    when: 'the booking is past',
    guest: 'carla',
    steps: ['Book this park again'],
  },
  { ...booking('41250019'), when: 'the booking is cancelled', guest: 'carla' },
  {
    ...booking('41250041'),
    when: 'the guest left this morning',
    guest: 'ida',
    state: { bookings: { 41250041: { status: 'DEPARTED' } } },
  },
  {
    ...booking('41250042'),
    when: 'the guest leaves on the last evening',
    guest: 'jonas',
    state: { bookings: { 41250042: { expectedDepartureDate: june(20, '23:59') } } },
  },
  {
    ...booking('41250001'),
    when: 'a friend has shared the booking',
    stored: sharedBookings('41250001'),
  },
  {
    ...booking('41250042'),
    when: 'the guest removes a shared pitch with a fixed number',
    stored: sharedBookings('41250042'),
    state: { bookings: { 41250042: { unitCodeIsPreference: true } } },
    steps: ['Remove shared booking'],
  },
  {
    ...booking('41250043'),
    when: 'the guest owns one of two accommodations and has to leave',
    guest: 'karin',
    state: { bookings: { 41250043: owned, 41250044: owned } },
  },
  {
    ...booking('41250042'),
    when: 'the guest has to leave a pitch with a lock and a fixed number',
    guest: 'jonas',
    state: {
      bookings: { 41250042: { ...leaves, lockType: 'SaltoNeo', unitCodeIsPreference: true } },
    },
  },
  {
    ...travelParty('41250001'),
    when: 'the guest travels alone',
    guest: 'anna',
    state: { bookings: { 41250001: { totalGuests: 1 } } },
  },
  {
    ...travelParty('41250033'),
    when: 'the lead guest was born in 1948',
    guest: 'hugo',
    state: { bookings: { 41250033: { mainTenant: { birthdate: Date.UTC(1948, 4, 3) / 1000 } } } },
    steps: ['Iris'],
  },
  {
    ...travelParty('41250001'),
    when: 'nothing is known about a companion',
    guest: 'anna',
    state: { bookings: { 41250001: { totalGuests: 4 } } },
    steps: ['Companion 3'],
  },
  {
    ...travelParty('41250001'),
    when: 'an address is incomplete and the app has no name for its country',
    guest: 'anna',
    state: {
      bookings: { 41250001: { mainTenant: { address: { country: { code: 'FO' } } } } },
    },
    steps: [
      'Ben',
      'another address',
      ['postalCode', '1000 AA'],
      ['houseNumber', '1'],
      ['city', 'Ede'],
    ],
  },
  {
    ...travelParty('41250001'),
    when: 'no address is known',
    guest: 'anna',
    state: { bookings: { 41250001: { mainTenant: { address: null } } } },
    steps: ['Cas', 'another address'],
  },
  {
    ...travelParty('41250013'),
    when: 'a German guest adds an address at a German park',
    guest: 'carla',
    steps: ['Tomas', 'another address', ...dam, 'Change'],
  },
  {
    ...accommodation('41250013'),
    when: 'there are only floor plans',
    guest: 'carla',
    state: {
      parks: { PKC: { unitTypes: [{ ...house, code: 'HM4', indoorMaps: ['/plan.png'] }] } },
    },
  },
  {
    ...accommodation('41250001'),
    when: 'there are only features',
    guest: 'anna',
    state: {
      parks: {
        PKA: {
          unitTypes: [
            { ...house, featureGroups: [{ name: 'Inside', features: [{ name: 'Sauna' }] }] },
          ],
        },
      },
    },
  },
  {
    ...accommodation('41250042'),
    when: 'the guest opens the features of a pitch',
    guest: 'jonas',
    steps: ['Campsite'],
  },
  {
    route: 'Products',
    params: { bookingReference: '41250011' },
    when: 'the booking is current',
    guest: 'carla',
  },
  { route: 'ExtraDetail', params: breakfast, when: 'the extra is paid', guest: 'carla' },
  {
    route: 'ExtraDetail',
    params: breakfast,
    when: 'the guest gets money back',
    guest: 'carla',
    state: { bookings: { 41250011: { pendingPayment: -40 } } },
  },
  {
    ...booking('41250001'),
    when: 'the park has an app of its own',
    guest: 'anna',
    state: { bookings: { 41250001: { parkCode: 'ORX' } } },
  },
]);

const annas = { bookingReference: '41250001', parkCode: 'PKA' };
const bookings = tab('BookingsTab');
/**
 * Stored data of a shared booking. It is for another accommodation, so that the tests can
 * distinguish it from the guest's own booking.
 */
const shared = sharedBookings('41250044');
testFailedQueries([
  { ...bookings, query: 'reservations', shows: 'House number 12' },
  {
    ...bookings,
    query: 'reservations',
    shows: 'House number 12',
    when: 'a friend has shared a booking',
    stored: shared,
  },
  {
    ...bookings,
    query: 'reservationMeta',
    shows: 'House number 52',
    when: 'a friend has shared a booking',
    stored: shared,
  },
  { route: 'Reservation', params: annas, query: 'reservation', shows: 'Who can we call?' },
  { route: 'Accommodation', params: annas, query: 'unitTypes', shows: 'Photos' },
  { route: 'Products', params: annas, query: 'reservation', shows: 'Breakfast at your door' },
]);

testFailedMutations([
  {
    ...travelParty('41250001'),
    when: 'the guest changes a companion’s name',
    guest: 'anna',
    steps: ['Ben', ['first-name', 'Benno']],
    button: 'Save',
    correction: [['first-name', 'Bernd']],
    next: ['Cas', ['first-name', 'Casper']],
  },
  {
    ...travelParty('41250001'),
    when: 'the guest changes a companion’s address',
    guest: 'anna',
    steps: ['Ben', 'another address', ...dam],
    button: 'Save',
    correction: ['Change', ['city', 'Edam'], 'Add'],
    next: ['Cas', ['first-name', 'Casper']],
  },
  {
    ...bookings,
    when: 'the guest adds a booking',
    guest: 'dirk',
    steps: ['Add a booking', ['booking-reference', '41250098']],
    button: 'Add',
    correction: [['booking-reference', '41250099']],
  },
]);

testWrongInput([
  { ...travelParty('41250001'), form: 'a companion', guest: 'anna', steps: ['Ben'] },
  {
    ...travelParty('41250001'),
    form: 'a companion with another address',
    guest: 'anna',
    steps: ['Ben', 'another address'],
  },
  {
    ...bookings,
    form: 'adding a booking',
    guest: 'dirk',
    steps: ['Add a booking'],
    right: ['Booking number', '41250099'],
  },
]);

const pressReturnKey = named('(return key)', () =>
  fireEvent(inputs().at(-1) as never, 'submitEditing', {}),
);
const rejectNext = (message: string) =>
  named(`(next response: ${message})`, () =>
    configureSandbox('next', { operation: 'attachReservation', message }),
  );
const failToReload = named('(the bookings can’t be loaded)', () =>
  configureSandbox('next', { operation: 'reservations', status: 500, times: 3 }),
);
const number = (text: string) => ['Booking number', text] as const;

const leave = answerAlert('Yes');

testSteps([
  {
    ...travelParty('41250033'),
    when: 'the guest changes a companion and discards it',
    guest: 'hugo',
    steps: [
      'Paul',
      'Singel',
      'Close',
      leave,
      'Paul',
      ['First name', 'Pablo'],
      'Close',
      leave,
      'Paul',
      'Date of birth',
      turn('Month'),
      'Choose',
    ],
  },
  {
    ...bookings,
    when: 'a booking can’t be added',
    guest: 'dirk',
    steps: [
      'Add a booking',
      number('4125 9999'),
      pressReturnKey,
      ...['Q400', 'M400', '403'].flatMap(message => [rejectNext(message), 'Add']),
      number('41250001'),
      'Add',
      'Got it',
      'Add a booking',
      number('41250099'),
      failToReload,
      'Add',
      seconds(4),
    ],
  },
]);

const openBooking = (bookingReference: string) => openAbove('Reservation', { bookingReference });
const openBookings = openAbove('BottomTabs', { screen: 'BookingsTab' });
const moved = { bookings: { 41250001: { unitCode: '14' } } };
const laterMoved = { bookings: { 41250014: { unitCode: '9' } } };

testOpenScreensUpdate([
  {
    after: 'the guest changes a companion',
    steps: [openBooking('41250001'), 'Travel party', 'Ben', ['first-name', 'Benno']],
    act: ['Save'],
    shows: 'Benno de Vries',
  },
  {
    after: 'the guest adds a booking',
    guest: 'dirk',
    steps: [openBookings, 'Add a booking', ['booking-reference', '41250099']],
    act: ['Add', waitUntilIdle, comeBack],
    shows: 'House number 64',
  },
  {
    after: 'the guest returns to the app',
    meanwhile: moved,
    act: [comeBack],
    shows: 'House number 14',
  },
  {
    after: 'the guest returns to an upcoming booking',
    guest: 'carla',
    steps: [openBooking('41250014')],
    meanwhile: laterMoved,
    act: [comeBack],
    shows: 'House number 9',
  },
  {
    after: 'the night before a holiday',
    guest: 'carla',
    steps: [openBookings],
    act: [wait(12 * 60), comeBack],
    shows: '04',
  },
  {
    after: 'two minutes on another screen',
    steps: [openBooking('41250001'), openAbove('Activities', { parkCode: 'PKA' })],
    meanwhile: { bookings: { 41250001: { iceName: 'Kim' } } },
    act: [wait(2), openBooking('41250001')],
    shows: 'Kim',
  },
  {
    after: 'the guest refreshes the bookings',
    steps: [openBookings],
    meanwhile: moved,
    act: [pullDown],
    shows: 'House number 14',
  },
  {
    after: 'the guest refreshes the bookings and the reception has checked them in',
    steps: [openBooking('41250001'), openBookings],
    meanwhile: { bookings: { 41250001: { status: 'ARRIVED' } } },
    act: [pullDown, openBooking('41250001')],
    shows: 'Checked in',
  },
  {
    after: 'the guest refreshes the bookings and an upcoming one has another accommodation',
    guest: 'carla',
    steps: [openBooking('41250014'), openBookings],
    meanwhile: laterMoved,
    act: [pullDown, openBooking('41250014')],
    shows: 'House number 9',
  },
]);

test('TravelCompany sends the selected address when a companion has a choice of several', async () => {
  await startApp({ guest: 'emma' });
  const travelCompanions = ['Jack', 'Lily', 'Oscar'].map((firstName, place) => ({
    firstName,
    lastName: 'Clarke',
    gender: 1,
    birthdate: 447552000,
    sequenceNumber: place + 2,
    address: {
      streetName: 'High Street',
      houseNumber: String(place + 1),
      postalCode: 'BN2 1TL',
      city: 'Brighton',
      country: { code: 'GB', name: 'United Kingdom' },
    },
  }));
  await configureSandbox('state', { bookings: { 41250051: { travelCompanions } } });
  await restartWithoutCache();
  await open('TravelCompany', { bookingReference: '41250051' });
  await go('Lily', ['first-name', 'Lilian'], 'High Street 3', 'High Street 1', 'Save');
  const address = { street: 'High Street', houseNumberString: '1' };
  expect(sentMutations.at(-1)).toMatchObject({
    variables: { guest: { firstName: 'Lilian', sequenceNumber: 3, address } },
  });
  // The option "Same address as Emma" must select the address of Emma, the lead guest.
  await go('Oscar', 'Same address as Emma', 'Save');
  expect(sentMutations.at(-1)).toMatchObject({
    variables: { guest: { sequenceNumber: 4, address: { street: 'Marine Parade' } } },
  });
});
