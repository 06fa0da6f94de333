import { act, fireEvent, screen } from '@testing-library/react-native';
import { globalNavigationRef } from '@/core/navigation';
import { controls, fillIn, go, open, openAbove, read, type Step, wait } from './driver';
import { comeBack, june, sentMutations, setUpPhone, startApp } from './phone';
import { testFailedQueries } from './techniques/failures';
import { testPresses } from './techniques/presses';
import { testScreens } from './techniques/screens';
import {
  named,
  reopen,
  sendAgain,
  testRequests,
  testSteps,
  testWrongInput,
} from './techniques/steps';
import { testOpenScreensUpdate } from './techniques/updates';

setUpPhone();

const parkCode = 'PKA';
const activities = { route: 'Activities', params: { parkCode } };
const boats = { route: 'FacilityBooking', params: { parkCode, reservationId: 'boats' } };
const bikes = { route: 'BikeRental', params: { parkCode, reservationId: 'bikes' } };
const contact = [
  ['name-input', 'Anna'],
  ['phone-input', '06 1234'],
  ['email-input', 'anna@example.org '],
] as const;

const dutch = { culture: 'nl-NL', guest: 'anna', depth: 1 };
testPresses([
  { ...activities, culture: 'fr-FR', guest: 'anna', depth: 1 },
  { ...dutch, ...activities, steps: ['Pannenkoeken'] },
  { ...dutch, ...activities, steps: ['Pannenkoeken', 'Aanmelden'] },
  { ...boats, culture: 'da-DK', guest: 'anna', depth: 0 },
  { ...activities, when: 'the park has a mascot', country: 'NL', depth: 0 },
  {
    route: 'Activities',
    params: { parkCode: 'ORX' },
    when: 'the park belongs to the other brand',
    depth: 0,
    country: 'NL',
  },
  {
    route: 'ActivitiesDetail',
    params: { parkCode, id: 'bicycles-2027-06-18' },
    when: 'guests book the activity elsewhere',
    depth: 0,
  },
  {
    route: 'ActivitiesDetail',
    params: { parkCode, id: 'skyflyer-2027-06-17' },
    when: 'the activity has started and there is one deposit for all participants',
    depth: 0,
    state: {
      activities: {
        'skyflyer-2027-06-17': {
          time: { date: '2027-06-16' },
          price: { depositHint: 'PerReservation' },
          event: { DateFrom: june(16, '14:00') },
        },
      },
    },
  },
]);

testScreens([
  {
    route: 'Activities',
    params: { parkCode: 'PKB' },
    when: 'the park has no game and the phone is Dutch',
    country: 'NL',
    state: { promotions: { PKB: [] } },
  },
  {
    route: 'ActivitySignup',
    params: { activity: { id: 'kites', name: 'Kites', time: { reservationId: 'kites' } } },
    when: 'the guest has to sign but fills in few fields',
    guest: 'anna',
    responses: [
      {
        operation: 'activityMeta',
        data: {
          Free: 3,
          participants: [{ id: 1, name: 'Child', price: '2.25' }],
          disclaimerRequired: true,
        },
        times: 99,
      },
    ],
    // Fills in the form five times, because new fields can appear each time.
    steps: [fillIn, fillIn, fillIn, fillIn, fillIn],
  },
]);

testFailedQueries([
  { ...activities, query: 'activities', shows: 'Forest treasure hunt' },
  {
    route: 'ActivitiesDetail',
    params: { parkCode, id: 'campfire-2027-06-16' },
    query: 'activities',
    shows: 'Marshmallows',
  },
]);

testWrongInput([
  { ...activities, form: 'an activity', guest: 'anna', steps: ['Pancake', 'Sign up'] },
]);

testSteps([
  {
    ...boats,
    when: 'a visitor without a booking reserves a boat',
    guest: 'dirk',
    steps: [
      'Next',
      'Tomorrow',
      '2:00 PM',
      'Next',
      ['Phone', '0612'],
      ['name', ''],
      ['name', 'Dirk'],
      'Next',
      'Next',
    ],
  },
]);

const pressBack = named('(back button)', () => act(async () => globalNavigationRef.goBack()));

testRequests([
  {
    ...boats,
    when: 'the guest reserves two boats and no response arrives',
    guest: 'anna',
    steps: [
      'More',
      'Next',
      'Tomorrow',
      '2:00 PM',
      'Next',
      ...contact,
      'Next',
      'Next',
      ...sendAgain('Book', 'Previous', 'Previous', ['phone-input', '06 99'], 'Next', 'Next'),
      reopen(boats.route, boats.params),
      'Next',
      'Tomorrow',
      '4:00 PM',
      'Next',
      ['name-input', 'Ben'],
      'Next',
      'Next',
      'Book',
    ],
  },
  {
    route: 'FacilityBooking',
    params: { parkCode: 'PKB', reservationId: 'sauna' },
    when: 'the guest reserves the only sauna of another park',
    guest: 'anna',
    state: {
      parks: { PKB: { covidForm: 'yes', facilities: [{ name: 'Spa', reservationId: 'sauna' }] } },
      // This departure date must not limit the reservation, because the booking is at another park.
      bookings: { 41250001: { departureDate: june(17) } },
    },
    steps: ['Next', 'Tomorrow', '12:00 PM', 'Next', ['phone-input', '06 1234'], 'Next', 'Next'],
  },
  {
    ...bikes,
    when: 'the guest rents bikes and no response arrives',
    guest: 'anna',
    steps: [
      'Selection',
      'Which day',
      'Saturday 19 June',
      'Selection',
      'Which day',
      'Monday 21 June',
      'Next',
      'Stadsfiets',
      'Stadsfiets',
      'Next',
      'Fietshelm',
      'Next',
      ...contact,
      'Next',
      ...sendAgain('Book and pay', 'Details', ['name-input', 'Ben'], 'Next'),
    ],
  },
  {
    ...activities,
    when: 'the day has one activity on request',
    guest: 'anna',
    responses: [
      {
        operation: 'activities',
        data: [
          { id: 'owls', name: 'Owls', time: { date: '2027-06-18', displayHint: 'OnRequest' } },
        ],
        times: 99,
      },
    ],
    steps: ['Next', 'Previous', 'next activity', pressBack],
  },
  {
    ...activities,
    when: 'the activity needs no sign-up',
    guest: 'anna',
    steps: ['Campfire'],
  },
  {
    ...activities,
    when: 'the guest takes the last two places and no response arrives',
    guest: 'anna',
    state: {
      activities: { 'skyflyer-2027-06-17': { time: { endTime: '15:30' }, event: { taken: 10 } } },
    },
    steps: [
      'Next',
      'Skyflyer',
      'Sign up',
      ['participant', 'Ben'],
      'Add someone',
      ['participant', 'Cas'],
      ['name', 'Anna'],
      ['phone', '06 1234'],
      ['email', 'anna@example.org '],
      ['accommodation-number', '12'],
      'checkbox',
      ['remarks', 'Ben is shy'],
      ...sendAgain('Sign up', ['phone', '06 99']),
      reopen(activities.route, activities.params),
      'Pancake',
      'Sign up',
      ['participant', 'Dora'],
      ['name', 'Anna'],
      ['phone', '06 1234'],
      ['email', 'anna@example.org'],
      ['accommodation-number', '12'],
      'Sign up',
    ],
  },
]);

const openActivities = openAbove(activities.route, activities.params);
testOpenScreensUpdate([
  {
    after: 'some minutes outside the app',
    steps: [openActivities],
    meanwhile: { parks: { PKA: { name: 'Heidehoek' } } },
    act: [wait(3), comeBack],
    shows: 'Heidehoek',
  },
  {
    after: 'a night',
    steps: [openActivities],
    act: [wait(12 * 60), comeBack],
    shows: 'Skyflyer',
  },
  {
    after: 'an afternoon on the screen',
    steps: [openActivities],
    act: [wait(4 * 60)],
    shows: 'button Pancake baking, 3:00 PM - 4:00 PM',
  },
]);

const boatTomorrow = [openAbove(boats.route, boats.params), 'Next', 'Tomorrow'];
const boatAtTwo = [...boatTomorrow, '2:00 PM', 'Next', 'Next', 'Next'];
const pancakes = [openActivities, 'Pancake'];
const participant: Step[] = [
  'Sign up',
  ['participant', 'Ben'],
  ['name', 'Anna'],
  ['phone', '0612345678'],
  ['email', 'anna@example.org'],
  ['accommodation-number', '12'],
];
testOpenScreensUpdate(
  [
    {
      after: 'another guest reserves the boat',
      steps: boatAtTwo,
      meanwhile: { bookable: { boats: { booked: [june(17, '14:00')] } } },
      act: ['Book', '2:00 PM'],
      shows: 'radio 2:00 PM (off)',
    },
    {
      after: 'the guest reserves a boat',
      steps: boatAtTwo,
      act: ['Book', 'Close', ...boatTomorrow],
      shows: 'radio 2:00 PM (off)',
    },
    {
      after: 'other guests take the last places',
      steps: [...pancakes, ...participant],
      meanwhile: { activities: { 'pancakes-2027-06-16': { event: { taken: 8 } } } },
      act: ['Sign up', ...pancakes],
      shows: 'There are no places left',
    },
    {
      after: 'the guest signs up a child',
      steps: [...pancakes, ...participant],
      act: ['Sign up', ...pancakes],
      shows: 'There’s room for 2 more',
    },
    {
      after: 'another guest rents the bike',
      steps: [
        openAbove(bikes.route, bikes.params),
        ' 17',
        ' 18',
        'Next',
        'Stadsfiets',
        'Next',
        'Next',
        'Next',
      ],
      responses: [
        { operation: 'createBikeOrder', data: { status: false, messages: [] } },
        { operation: 'bikeRentalAvailability', data: [{ id: 'b', name: 'Bakfiets' }] },
      ],
      act: ['Book and pay', 'Selection'],
      shows: 'Bakfiets',
    },
  ],
  { areForms: true },
);

test('ActivitySignup keeps the other participants when one is deleted', async () => {
  await startApp({ guest: 'anna' });
  await open(activities.route, activities.params);
  await go('Next', 'Deer', 'Sign up', ['participant', 'Ben']);
  for (const name of ['Cas', 'Ca']) await go('Add someone', ['participant', name]);
  // Makes the third participant a child, so that the summary shows which participant was deleted.
  await go('Age (3)');
  const nativeEvent = { newIndex: 1, newValue: 1 };
  await fireEvent(screen.getByTestId('wheel'), 'change', { nativeEvent });
  // Gives the third participant the same name as the second one, "Cas". Deleting the second
  // participant must not delete the third.
  await go('Choose', ['participant', 'Cas'], 'Add someone', ['participant', 'Dina'], 'Delete (2)');
  await go(['name', 'Anna'], ['phone', '06 1234'], ['email', 'anna@example.org']);
  await go(['accommodation-number', '12']);
  const shown = read();
  const bill = shown.slice(shown.indexOf('Summary') + 1, shown.lastIndexOf('Sign up'));
  expect(bill).toEqual(['2x Adult', '€13.00', '1x Child', '€4.00', 'Total', '€17.00']);
  await go('Sign up');
  const persons = { 0: { id: 11, lastName: 'Ben' }, 1: { id: 12, lastName: 'Cas' } };
  expect(sentMutations.at(-1)).toMatchObject({
    request: { participants: { ...persons, 2: { id: 11, lastName: 'Dina' } } },
  });
  await go('Delete', 'Delete (2)');
  expect(screen.getByTestId('participant')).toHaveProp('value', 'Cas');
  expect([...controls().keys()].filter(name => name.includes('Delete'))).toEqual([]);
});

test('BikeRental sends the number of each bike and accessory', async () => {
  await startApp({ guest: 'anna' });
  await open(bikes.route, bikes.params);
  await go(
    'Saturday 19 June',
    'Monday 21 June',
    'Next',
    'Stadsfiets',
    'Elektrische',
    'Kinderfiets',
    'Elektrische',
    'Next',
    'Kinderzitje',
    'Fietshelm',
    'Kinderzitje',
    'Next',
    ...contact,
    'Next',
    'Book and pay',
  );
  expect(sentMutations.at(-1)).toMatchObject({
    request: {
      items: [
        { id: 'city', quantity: 1 },
        { id: 'electric', quantity: 2 },
        { id: 'kids', quantity: 1 },
        { id: 'seat', quantity: 2 },
        { id: 'helmet', quantity: 1 },
      ],
    },
  });
});
