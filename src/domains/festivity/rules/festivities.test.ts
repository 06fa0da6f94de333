import { switchForChristmas } from './christmasMode';
import { deriveFestivities, getParty } from './festivities';

const birthdays = [{ name: 'Cas', age: 9, birthdayGamePlayed: false }];
const none = { park: null, appSettings: null, birthdays: null, isTablet: false };
const christmas = { festivities: { christmas: true } };
const birthday = { festivities: { birthday: true } };

test.each([
  ['nothing is known', none, []],
  ['the park says so', { ...none, park: christmas }, ['christmas']],
  ["a park's silence wins", { ...none, park: {}, appSettings: christmas }, []],
  ['no park is known', { ...none, appSettings: christmas }, ['christmas']],
  ['somebody has a birthday', { ...none, appSettings: birthday, birthdays }, ['birthday']],
  ['on a tablet', { ...none, appSettings: birthday, birthdays, isTablet: true }, []],
])('what is celebrated when %s', (_, sources, celebrated) => {
  const flags = Object.entries(deriveFestivities(sources));
  expect(flags.filter(([, on]) => on).map(([name]) => name)).toEqual(celebrated);
});

test('the party is that of the current booking, else who booked last', () => {
  const anna = { firstName: 'Anna' };
  const cas = { firstName: 'Cas' };
  expect(getParty({ mainTenant: anna, travelCompanions: [cas] })).toEqual([anna, cas]);
  expect(getParty(null, { mainTenant: anna, travelCompanions: [cas] })).toEqual([anna]);
  expect(getParty({ travelCompanions: [cas] })).toEqual([]);
});

const state = { before: false, now: false, mode: 'light' as const, previous: null };

test.each([
  ['begins', { ...state, now: true }, { mode: 'dark', previous: 'light' }],
  ['goes on', { ...state, before: true, now: true, previous: 'light' }, null],
  ['goes on after weeks away', { ...state, now: true, mode: 'dark', previous: 'light' }, null],
  ['ends', { ...state, before: true, previous: 'light' }, { mode: 'light', previous: null }],
  [
    'ended while away',
    { ...state, mode: 'dark', previous: 'light' },
    { mode: 'light', previous: null },
  ],
  [
    'ends without a mode to go back to',
    { ...state, before: true },
    { mode: 'auto', previous: null },
  ],
  ['is far', state, null],
] as const)('Christmas %s', (_, christmasState, change) => {
  expect(switchForChristmas(christmasState)).toEqual(change);
});
