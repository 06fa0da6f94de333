import { getLocationLevel, getLocationProperty, isEnough } from './locationPermission';

const [yes, ask, no, none] = ['granted', 'denied', 'blocked', 'unavailable'] as const;

test.each([
  // Columns: permissions for the background, fine and coarse location; resulting level; value in
  // analytics on Android, and on iOS.
  [yes, yes, yes, 'always', 'always', 'always'],
  [ask, yes, yes, 'whenInUse', 'fine_permission', 'when_in_use'],
  [no, ask, yes, 'none', 'coarse_permission', 'denied'],
  [no, no, yes, 'blocked', 'coarse_permission', 'blocked'],
  [ask, ask, ask, 'none', 'none', 'denied'],
  [none, none, none, 'none', 'none', 'none'],
] as const)(
  'with the permissions %s (background), %s (fine) and %s (coarse), the location level is %s',
  (background, fine, coarse, ...is) => {
    const answers = { background, fine, coarse, isEnabled: true };
    expect([
      getLocationLevel(answers),
      getLocationProperty({ ...answers, isAndroid: true }),
      getLocationProperty({ ...answers, isAndroid: false }),
    ]).toEqual(is);
  },
);

test('reports to analytics that the phone’s location services are off', () => {
  const answers = { background: ask, fine: ask, coarse: ask, isEnabled: false, isAndroid: true };
  expect(getLocationProperty(answers)).toBe('location_services_disabled');
});

test('a location permission is enough if it has at least the required level', () => {
  const needs = ['none', 'whenInUse', 'always'] as const;
  expect(needs.map(need => isEnough(need, undefined))).toEqual([true, false, false]);
  expect(needs.map(need => isEnough(need, 'whenInUse'))).toEqual([true, true, false]);
  expect(needs.map(need => isEnough(need, 'always'))).toEqual([true, true, true]);
});
