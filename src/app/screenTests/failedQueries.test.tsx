import { act } from '@testing-library/react-native';
import { globalNavigationRef } from '@/core/navigation';
import { META_RESERVATIONS_KEY } from '@/core/storageKeys';
import { controls, open, press, read } from './page';
import {
  configureSandbox,
  restartWithoutCache,
  service,
  setUpPhone,
  sideEffects,
  startApp,
} from './phone';

setUpPhone();

const parkCode = 'PKA';
const stay = { parkCode, bookingReference: '41250001' };

const bookings = { screen: 'BookingsTab' };
/** Of a house beside the guest's own. */
const friendsKey = { bookingReference: '41250044', arrivalDate: 1, departureDate: 2_000_000_000 };

/** A page, what it has to load, and words that come with it. */
test.each<[page: string, operation: string, words: string, params?: object, key?: object]>([
  ['BottomTabs', 'reservations', 'House number 12', bookings],
  ['BottomTabs', 'reservations', 'House number 12', bookings, friendsKey],
  ['BottomTabs', 'reservationMeta', 'House number 52', bookings, friendsKey],
  ['Reservation', 'reservation', 'Who can we call?', stay],
  ['Accommodation', 'unitTypes', 'Photos', stay],
  ['Products', 'reservation', 'Breakfast at your door', stay],
  ['Account', 'profile', 'Anna de Vries'],
  ['PinCode', 'pinCode', 'Your access code is valid', stay],
  ['KeyShare', 'reservation', 'Ben de Vries', stay],
  ['AtThePark', 'facilities', 'Rowing boats'],
  ['FoodAndDrinksDetail', 'facilities', 'Restaurant De Hoeve', { parkCode, id: 'F3' }],
  ['FoodAndDrinks', 'facilities', 'Restaurant De Hoeve'],
  ['Activities', 'activities', 'Forest treasure hunt'],
  ['ActivitiesDetail', 'activities', 'Marshmallows', { parkCode, id: 'campfire-2027-06-16' }],
  ['InTheRegion', 'poi', 'Veldrode treetop walk'],
  ['ContactAndInfo', 'park', 'Heideweg 1'],
  ['ProductCategories', 'shopCategories', 'Groceries', { shopId: 7, facilityId: 'F3' }],
])('%s says when its %s can’t be had, and can be told to try again', async (page, ...row) => {
  const [operation, words, params = { parkCode }, key] = row;
  const isThere = () => read().some(each => each.includes(words));
  const stored = { [META_RESERVATIONS_KEY]: JSON.stringify(key ? [key] : []) };
  await startApp('en-US', 'anna', { stored });
  service.broken = operation;
  await restartWithoutCache();
  await open(page, params);
  // After its tries, and before it is asked for again.
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect([isThere(), controls().has('button Try again')]).toEqual([false, true]);
  // Nobody has to wait for it.
  await press('button Close');
  expect(sideEffects).toEqual([page === 'BottomTabs' ? 'is gone' : 'goes back']);
  service.broken = '';
  await press('button Try again');
  expect(isThere()).toBe(true);
});

test('who has left the sign-in that the service asks for gets back to it from what is missing', async () => {
  await startApp('en-US', 'anna');
  for (const operation of ['profile', 'reservations', 'refreshToken']) {
    await configureSandbox('next', { operation, message: 'refused', errorCode: 4, times: 99 });
  }
  await restartWithoutCache();
  // That one came by itself, and only once.
  for (const [button, page, params] of [
    ['You’re no longer logged in, Log in again to use the Tovema app', 'BottomTabs'],
    ['Log in', 'BottomTabs', bookings],
    ['Log in', 'Account'],
  ] as const) {
    await open(page, params);
    await press(`button ${button}`);
    expect(globalNavigationRef.getCurrentRoute()?.name).toBe('ReAuthenticate');
  }
});
