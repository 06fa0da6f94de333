import type { RouteName } from '@/core/routes';
import { guardBuild, guardParks, guardSignIn, type Move } from './guards';

const screens = (text: string) => text.split(' ') as RouteName[];

test.each([
  ['BottomTabs', false, 'AppDeprecated'],
  ['Onboarding AppBlocked', false, 'AppDeprecated'],
  ['BottomTabs AppDeprecated', false, null],
  ['BottomTabs AppDeprecated KeyScreenPage', false, null],
  ['BottomTabs AppDeprecated KeyScreenPage PinCode', false, null],
  ['BottomTabs AppDeprecated Reservation', false, 'AppDeprecated'],
  ['BottomTabs', true, null],
])(
  'when %s is open and the version is supported: %s, the version guard opens %s',
  (open, isSupported, move) => {
    expect(guardBuild(screens(open), isSupported)).toBe(move);
  },
);

test.each([
  ['BottomTabs', true, 'AppBlocked'],
  ['BottomTabs ReAuthenticate', true, 'AppBlocked'],
  ['BottomTabs AppBlocked', true, null],
  ['BottomTabs AppBlocked KeyScreenPage', true, null],
  ['BottomTabs AppDeprecated', true, null],
  ['BottomTabs AppBlocked', false, 'back'],
  ['BottomTabs AppBlocked KeyScreenPage', false, null],
  ['BottomTabs Reservation', false, null],
])(
  'when %s is open and the parks are missing: %s, the park guard opens %s',
  (open, isBlocked, move) => {
    expect(guardParks(screens(open), isBlocked)).toBe(move);
  },
);

test.each([
  ['BottomTabs', false, true, 'ReAuthenticate'],
  ['BottomTabs', true, true, null],
  ['BottomTabs', false, false, 'AppDeprecated'],
  ['BottomTabs ReAuthenticate', false, true, null],
  ['BottomTabs AppBlocked', false, true, null],
  ['BottomTabs AppDeprecated', false, true, null],
])(
  'when %s is open, the guest was asked to sign in before: %s, and the version is supported: %s, the sign-in guard opens %s',
  (open, asked, supported, move) => {
    expect(guardSignIn(screens(open), asked, supported)).toBe(move);
  },
);

test('three active guards open one screen at a time, by priority', () => {
  let routes = screens('BottomTabs');
  const state = { build: false, blocked: true, refused: true, asked: false };
  const follow = (move: Move) => {
    if (move === 'back') routes = routes.slice(0, -1);
    else if (move) routes = [...routes, move];
    return move;
  };
  const settle = () => {
    for (let round = 0; round < 5; round++) {
      follow(guardBuild(routes, state.build));
      follow(guardParks(routes, state.blocked));
      if (!state.refused) continue;
      if (follow(guardSignIn(routes, state.asked, true)) === 'ReAuthenticate') state.asked = true;
    }
    return routes.join(' ');
  };
  expect(settle()).toBe('BottomTabs AppDeprecated');
  routes = screens('BottomTabs');
  state.build = true;
  expect(settle()).toBe('BottomTabs AppBlocked');
  state.blocked = false;
  expect(settle()).toBe('BottomTabs ReAuthenticate');
});
