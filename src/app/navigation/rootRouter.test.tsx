import { CommonActions, StackRouter } from '@react-navigation/native';
import { rootRouter } from './rootRouter';

const original = StackRouter({});
const router = { ...original, ...rootRouter(original as never) } as typeof original;

const options = (first: string) => ({
  routeNames: [first, 'Reservation', 'KeyShareAccept'],
  routeParamList: {},
  routeGetIdList: {},
});
/** The stack with these screens open, the visible one last. */
const open = (...names: string[]) =>
  router.getRehydratedState({ routes: names.map(name => ({ name })) }, options(names[0] ?? ''));
const names = (state: { routes: readonly { name: string }[] } | null) =>
  state?.routes.map(({ name }) => name);

test('going to the tabs closes what stands over them', () => {
  const state = open('BottomTabs', 'Reservation', 'KeyShareAccept');
  const action = CommonActions.navigate('BottomTabs');
  const next = router.getStateForAction(state, action, options('BottomTabs'));
  expect(names(next as typeof state)).toEqual(['BottomTabs']);
});

test('a screen that is closed twice takes no other one with it', () => {
  const state = open('BottomTabs', 'Reservation', 'KeyShareAccept');
  const goBack = { ...CommonActions.goBack(), source: state.routes[2]?.key };
  const once = router.getStateForAction(state, goBack, options('BottomTabs')) as typeof state;
  const twice = router.getStateForAction(once, goBack, options('BottomTabs')) as typeof state;
  expect(names(twice)).toEqual(['BottomTabs', 'Reservation']);
});

test.each([
  ['Onboarding', 'BottomTabs'],
  ['BottomTabs', 'Onboarding'],
])('%s gives way to %s, also beneath another screen', (before, after) => {
  const change = { ...options(after), routeKeyChanges: [] };
  const next = router.getStateForRouteNamesChange(open(before, 'KeyShareAccept'), change);
  expect(names(next)).toEqual([after, 'KeyShareAccept']);
  expect(next.index).toBe(1);
  expect(names(router.getStateForRouteNamesChange(open(before), change))).toEqual([after]);
});
