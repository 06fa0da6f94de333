import { switchForChristmas } from './christmasMode';
import { deriveFestivities, getParty } from './festivities';

const birthdays = [{ name: 'Cas', age: 9, birthdayGamePlayed: false }];
const none = { park: null, appSettings: null, birthdays: null, isTablet: false };
const christmas = { festivities: { christmas: true } };
const birthday = { festivities: { birthday: true } };

test.each([
  ['nothing is loaded', [], none],
  ['the park celebrates Christmas', ['christmas'], { ...none, park: christmas }],
  [
    'only the app’s settings celebrate Christmas',
    [],
    { ...none, park: {}, appSettings: christmas },
  ],
  [
    'no park is loaded and the app’s settings celebrate Christmas',
    ['christmas'],
    { ...none, appSettings: christmas },
  ],
  ['a guest has a birthday', ['birthday'], { ...none, appSettings: birthday, birthdays }],
  [
    'a guest with a tablet has a birthday',
    [],
    { ...none, appSettings: birthday, birthdays, isTablet: true },
  ],
])('when %s, the app celebrates %j', (_, celebrated, sources) => {
  const flags = Object.entries(deriveFestivities(sources));
  expect(flags.filter(([, on]) => on).map(([name]) => name)).toEqual(celebrated);
});

test('the app celebrates birthdays of all guests of the current booking, or of the lead guest of the last booking', () => {
  const anna = { firstName: 'Anna' };
  const cas = { firstName: 'Cas' };
  expect(getParty({ mainTenant: anna, travelCompanions: [cas] })).toEqual([anna, cas]);
  expect(getParty(null, { mainTenant: anna, travelCompanions: [cas] })).toEqual([anna]);
  expect(getParty({ travelCompanions: [cas] })).toEqual([]);
});

const state = { before: false, now: false, mode: 'light' as const, previous: null };

test.each([
  ['starts', { ...state, now: true }, { mode: 'dark', previous: 'light' }],
  ['continues', { ...state, before: true, now: true, previous: 'light' }, null],
  ['continues after a long break', { ...state, now: true, mode: 'dark', previous: 'light' }, null],
  ['ends', { ...state, before: true, previous: 'light' }, { mode: 'light', previous: null }],
  [
    'has ended during a long break',
    { ...state, mode: 'dark', previous: 'light' },
    { mode: 'light', previous: null },
  ],
  [
    'ends without a previous appearance',
    { ...state, before: true },
    { mode: 'auto', previous: null },
  ],
  ['is not near', state, null],
] as const)(
  'dark mode is on during Christmas, and the guest’s own appearance returns afterwards: Christmas %s',
  (_, christmasState, change) => {
    expect(switchForChristmas(christmasState)).toEqual(change);
  },
);
