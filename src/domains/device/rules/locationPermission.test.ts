import { getLocationLevel, getLocationProperty, isEnough } from './locationPermission';

const [yes, ask, no, none] = ['granted', 'denied', 'blocked', 'unavailable'] as const;

test.each([
  // Columns: background, fine and coarse permission; level; value in analytics on Android and on
  // iOS.
  [yes, yes, yes, 'always', 'always', 'always'],
  [ask, yes, yes, 'whenInUse', 'fine_permission', 'when_in_use'],
  [no, ask, yes, 'none', 'coarse_permission', 'denied'],
  [no, no, yes, 'blocked', 'coarse_permission', 'blocked'],
  [ask, ask, ask, 'none', 'none', 'denied'],
  [none, none, none, 'none', 'none', 'none'],
] as const)(
  'background %s, fine %s and coarse %s give the level %s',
  (background, fine, coarse, ...is) => {
    const answers = { background, fine, coarse, isEnabled: true };
    expect([
      getLocationLevel(answers),
      getLocationProperty({ ...answers, isAndroid: true }),
      getLocationProperty({ ...answers, isAndroid: false }),
    ]).toEqual(is);
  },
);

test('analytics shows when the phone’s location services are off', () => {
  const answers = { background: ask, fine: ask, coarse: ask, isEnabled: false, isAndroid: true };
  expect(getLocationProperty(answers)).toBe('location_services_disabled');
});

test('an unknown permission is only enough if none is needed', () => {
  const needs = ['none', 'whenInUse', 'always'] as const;
  expect(needs.map(need => isEnough(need, undefined))).toEqual([true, false, false]);
  expect(needs.map(need => isEnough(need, 'whenInUse'))).toEqual([true, true, false]);
  expect(needs.map(need => isEnough(need, 'always'))).toEqual([true, true, true]);
});
