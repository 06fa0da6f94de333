import { MAP_SELECTED_MAP_TYPE_KEY, META_RESERVATIONS_KEY, PARK_KEY } from '@/core/storageKeys';
import { describePresses } from './describePresses';
import { open, read } from './page';
import { configureSandbox, restartWithoutCache, sentQueries, setUpPhone, startApp } from './phone';

setUpPhone();

const stored = { [MAP_SELECTED_MAP_TYPE_KEY]: 'interactive' };
/** The app has a picture of its own for them. */
const groceries = { subcategory: 'groceries', image: null, url: 'https://shop.example' };

test.each([
  { name: 'nobody', tab: 'StartTab' },
  { name: 'a guest without a booking', guest: 'dirk', tab: 'StartTab' },
  { name: 'a guest who arrives today', guest: 'anna', tab: 'StartTab' },
  {
    name: 'a guest who camps at one park, and looks at another',
    guest: 'bob',
    park: 'PKB',
    state: {
      bookings: { '41250002': { status: 'ARRIVED' } },
      parks: { PKB: { interactiveMapEnabled: true } },
      promotions: { PKA: [{ category: 'fb', elements: [groceries] }] },
    },
    tab: 'ParkTab',
  },
])('$tab of $name', async ({ guest, state, park, tab }) => {
  const start = () =>
    startApp('en-US', guest, { state, stored: { ...stored, ...(park && { [PARK_KEY]: park }) } });
  expect(await describePresses(start, 'BottomTabs', { screen: tab })).toMatchSnapshot();
});

test('the services are asked for the own pitch and the chosen park, each in a language that it takes', async () => {
  sentQueries.clear();
  const state = { bookings: { 41250002: { status: 'ARRIVED' } } };
  await startApp('fr-FR', 'bob', { state, stored: { ...stored, [PARK_KEY]: 'PKB' } });
  await open('Reservation', { bookingReference: '41250002' });
  await open('InteractiveMapLibre', { parkCode: 'PKA' });
  expect(`\n${[...sentQueries].sort().join('\n')}\n`).toMatchSnapshot();
});

const shared = [
  { bookingReference: '41250001', arrivalDate: 1813096800, departureDate: 1813442400 },
];

test.each([
  ['reservations', 'anna'],
  ['reservation', 'anna'],
  ['park', 'bob'],
  // Who holds a friend’s key alone.
  ['reservationMeta', undefined],
])('the home page while %s fails', async (operation, guest) => {
  await startApp('en-US', guest, {
    stored: guest ? {} : { [META_RESERVATIONS_KEY]: JSON.stringify(shared) },
  });
  await configureSandbox('next', { operation, status: 500, times: 99 });
  await restartWithoutCache();
  const words = read();
  expect(words.slice(0, words.indexOf('Home'))).toMatchSnapshot();
});
