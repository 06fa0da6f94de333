import { read } from './page';
import { restart, restartWithoutCache, startApp } from './phone';
import { loseConnection, openPage, regainConnection, testOpenScreensUpdate } from './updateTest';

const parkCode = 'PKA';
const stay = { bookingReference: '41250002', parkCode };

/** Each with words of an answer that it waits for. */
const pages: [name: string, shows: string, params?: object][] = [
  ['BottomTabs', 'Pitch 12'],
  ['Reservation', 'Pitch 12', stay],
  ['ContactAndInfo', 'Heidehof', stay],
  ['InTheRegion', 'Museum De Veenderij', stay],
  ['FoodAndDrinks', 'Restaurant De Hoeve', stay],
  ['ProductCategories', 'Bread rolls', { shopId: 7, facilityId: 'F3' }],
];

testOpenScreensUpdate(
  pages.map(([name, shows, params]) => ({
    after: `a start without a connection (${name})`,
    // Who has no key: its tab asks the phone only while it is open.
    guest: 'bob',
    steps: [loseConnection, restartWithoutCache, openPage(name, params)],
    act: [regainConnection],
    shows,
  })),
);

test('who starts the app without a connection reads all that was there before', async () => {
  const departureDate = Date.parse('2027-07-10T00:00+02:00') / 1000;
  await startApp('en-US', 'bob', { state: { bookings: { 41250002: { departureDate } } } });
  const before = read();
  await loseConnection();
  await restart();
  expect(read()).toEqual(expect.arrayContaining(before));
  // The stay goes on.
  jest.setSystemTime(Date.now() + 10 * 86_400_000);
  await restart();
  expect(read()).toContain('All extras');
});
