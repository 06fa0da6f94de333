import { APPEARANCE_MODE, NOTIFICATION_KEY } from '@/core/storageKeys';
import { faint, looks } from './looks';
import { open } from './page';
import { setUpPhone, startApp } from './phone';
import { go } from './steps';

setUpPhone();

type Page = [route: string, params?: object, ...steps: string[]];

const parkCode = 'PKA';
const annas = { bookingReference: '41250001', parkCode };
const messages = [
  { createdAt: '2027-06-15T10:00:00Z', title: 'Your table' },
  { createdAt: '2027-06-14T10:00:00Z', title: 'Your bikes', read: true },
];
const stored = { [NOTIFICATION_KEY]: JSON.stringify(messages) };

const atPark: Page[] = [
  ['BottomTabs', undefined, 'Profile', 'Give feedback'],
  ['Notifications'],
  ['Reservation', annas],
  ['FoodAndDrinksDetail', { parkCode, id: 'F3' }],
  ['ContactAndInfo', { parkCode }],
  ['KeyInstructions', annas],
  ['LocationServicesOverlay'],
  ['PaymentConfirmation', { shopId: '7', status: 'success' }],
];

test.each<[guest: string, Page[]]>([
  [
    'anna',
    [
      ['BottomTabs'],
      ...atPark,
      ['TravelCompany', annas],
      ['Accommodation', annas],
      ['AtThePark', { parkCode }],
      ['InTheRegion', { parkCode }],
      ['FoodAndDrinks', { parkCode }],
      ['Activities', { parkCode }],
      ['KeyShare', annas],
      ['ProductCategories', { shopId: 7, facilityId: 'F3' }],
      ['ParksMap'],
      ['Guides', { id: 'region', ...annas }],
    ],
  ],
  ['carla', [['BottomTabs'], ['InteractiveMapLibre', { parkCode }]]],
  ['ida', [['Reservation'], ['Reservation', undefined, 'Tidying up', 'Floors']]],
  ['jonas', [['Reservation']]],
])('what pages tell %s without words', async (guest, pages) => {
  await startApp('en-US', guest, { stored });
  // Of each page what none before it has shown.
  const known = new Set<string>();
  const lines: string[] = [];
  for (const [route, params, ...steps] of pages) {
    await open(route, params);
    await go(...steps);
    const own = looks().filter(line => !known.has(line));
    for (const line of own) known.add(line);
    lines.push([route, ...steps].join(', '), ...own.map(line => `  ${line}`));
  }
  expect(`\n${lines.join('\n')}\n`).toMatchSnapshot();
});

test.each(['light', 'dark'])('words and signs stand out where it is %s', async mode => {
  await startApp('en-US', 'anna', { stored: { ...stored, [APPEARANCE_MODE]: mode } });
  const seen: Record<string, string[]> = {};
  for (const [route, params, ...steps] of atPark) {
    await open(route, params);
    await go(...steps);
    if (faint().length > 0) seen[route] = faint();
  }
  expect(seen).toEqual({});
});
