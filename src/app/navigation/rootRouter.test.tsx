import { CommonActions, StackRouter } from '@react-navigation/native';
import { rootRouter } from './rootRouter';

const original = StackRouter({});
const router = { ...original, ...rootRouter(original as never) } as typeof original;

const options = (first: string) => ({
  routeNames: [first, 'Reservation', 'KeyShareAccept'],
  routeParamList: {},
  routeGetIdList: {},
});
/** Returns a navigation state with these open screens. The last one is on top. */
const open = (...names: string[]) =>
  router.getRehydratedState({ routes: names.map(name => ({ name })) }, options(names[0] ?? ''));
const names = (state: { routes: readonly { name: string }[] } | null) =>
  state?.routes.map(({ name }) => name);

test('closes the screens above the tabs when the app navigates to `BottomTabs`', () => {
  const state = open('BottomTabs', 'Reservation', 'KeyShareAccept');
  const action = CommonActions.navigate('BottomTabs');
  const next = router.getStateForAction(state, action, options('BottomTabs'));
  expect(names(next as typeof state)).toEqual(['BottomTabs']);
});

test('closes no other screen when a screen is closed twice', () => {
  const state = open('BottomTabs', 'Reservation', 'KeyShareAccept');
  const goBack = { ...CommonActions.goBack(), source: state.routes[2]?.key };
  const once = router.getStateForAction(state, goBack, options('BottomTabs')) as typeof state;
  const twice = router.getStateForAction(once, goBack, options('BottomTabs')) as typeof state;
  expect(names(twice)).toEqual(['BottomTabs', 'Reservation']);
});

test.each([
  ['Onboarding', 'BottomTabs'],
  ['BottomTabs', 'Onboarding'],
])(
  'after a change of the available screens, replaces %s with %s, even below another screen',
  (before, after) => {
    const change = { ...options(after), routeKeyChanges: [] };
    const next = router.getStateForRouteNamesChange(open(before, 'KeyShareAccept'), change);
    expect(names(next)).toEqual([after, 'KeyShareAccept']);
    expect(next.index).toBe(1);
    expect(names(router.getStateForRouteNamesChange(open(before), change))).toEqual([after]);
  },
);
