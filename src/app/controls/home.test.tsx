import { MAP_SELECTED_MAP_TYPE_KEY } from '@/core/storageKeys';
import { read } from './page';
import { setUpPhone, startAnew, startApp, tellSandbox } from './phone';
import { tour } from './tour';

setUpPhone();

const stored = { [MAP_SELECTED_MAP_TYPE_KEY]: 'interactive' };
/** The app has a picture of its own for them. */
const groceries = { subcategory: 'groceries', image: null, url: 'https://shop.example' };

test.each([
  { name: 'nobody', tab: 'StartTab' },
  { name: 'a guest without a booking', guest: 'dirk', tab: 'StartTab' },
  { name: 'a guest who arrives today', guest: 'anna', tab: 'StartTab' },
  {
    name: 'a guest who camps at the park',
    guest: 'bob',
    state: {
      bookings: { '41250002': { status: 'ARRIVED' } },
      promotions: { PKA: [{ category: 'fb', elements: [groceries] }] },
    },
    tab: 'ParkTab',
  },
])('$tab of $name', async ({ guest, state, tab }) => {
  const start = () => startApp('en-US', guest, { state, stored });
  expect(await tour(start, 'BottomTabs', { screen: tab })).toMatchSnapshot();
});

test.each(['reservations', 'reservation'])('the home page while %s fails', async operation => {
  await startApp('en-US', 'anna');
  await tellSandbox('next', { operation, status: 500, times: 99 });
  await startAnew();
  const words = read();
  expect(words.slice(0, words.indexOf('Home'))).toMatchSnapshot();
});
