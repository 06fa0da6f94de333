import { APPEARANCE_MODE, NOTIFICATION_KEY } from '@/core/storageKeys';
import { go, open } from './driver';
import { setUpPhone, startApp } from './phone';
import { describeAppearance, findLowContrast } from './techniques/appearance';

setUpPhone();

type ScreenSteps = [route: string, params?: object, ...steps: string[]];

const parkCode = 'PKA';
const annas = { bookingReference: '41250001', parkCode };
const messages = [
  { createdAt: '2027-06-15T10:00:00Z', title: 'Your table' },
  { createdAt: '2027-06-14T10:00:00Z', title: 'Your bikes', read: true },
];
const stored = { [NOTIFICATION_KEY]: JSON.stringify(messages) };

const someScreens: ScreenSteps[] = [
  ['BottomTabs'],
  ['Reservation', annas],
  ['ContactAndInfo', { parkCode }],
  ['KeyShare', annas],
  ['ProductCategories', { shopId: 7, facilityId: 'F3' }],
  ['PinCode', annas],
  ['LocationServicesOverlay'],
];

test.each<[guest: string, ScreenSteps[]]>([
  [
    'anna',
    [
      ...someScreens,
      ['BottomTabs', undefined, 'Profile', 'Give feedback'],
      ['Notifications'],
      ['FoodAndDrinksDetail', { parkCode, id: 'F3' }],
      ['KeyInstructions', annas],
      ['PaymentConfirmation', { shopId: '7', status: 'success' }],
      ['TravelCompany', annas],
      ['Accommodation', annas],
      ['AtThePark', { parkCode }],
      ['InTheRegion', { parkCode }],
      ['FoodAndDrinks', { parkCode }],
      ['Activities', { parkCode }],
      ['ParksMap'],
      ['Guides', { id: 'region', ...annas }],
    ],
  ],
  ['carla', [['BottomTabs'], ['InteractiveMapLibre', { parkCode }]]],
  ['ida', [['Reservation'], ['Reservation', undefined, 'Tidying up', 'Floors']]],
  ['jonas', [['Reservation']]],
])(
  'the screens of %s have the same colours, icons and images as in their snapshot',
  async (guest, screens) => {
    await startApp({ guest, stored });
    // The snapshot lists each line only for the first screen that shows it.
    const known = new Set<string>();
    const lines: string[] = [];
    const lowContrast: string[] = [];
    for (const [route, params, ...steps] of screens) {
      await open(route, params);
      await go(...steps);
      lowContrast.push(...findLowContrast(false).map(words => `${route}: ${words}`));
      const own = describeAppearance().filter(line => !known.has(line));
      for (const line of own) known.add(line);
      lines.push([route, ...steps].join(', '), ...own.map(line => `  ${line}`));
    }
    expect(`\n${lines.join('\n')}\n`).toMatchSnapshot();
    expect(lowContrast).toEqual([]);
  },
);

test('texts and icons have enough contrast when the appearance is dark', async () => {
  await startApp({ guest: 'anna', stored: { ...stored, [APPEARANCE_MODE]: 'dark' } });
  const lowContrast: string[] = [];
  for (const [route, params, ...steps] of someScreens) {
    await open(route, params);
    await go(...steps);
    lowContrast.push(...findLowContrast(true).map(words => `${route}: ${words}`));
  }
  expect(lowContrast).toEqual([]);
});
