import { buildIsSupported, readBuildNumber, versionIsGreaterThan } from './versions';

test.each([
  ['1.10.0', '1.9.9', true],
  ['2', '1.9', true],
  ['1.9.9', '1.10.0', false],
  ['1.2.3.4', '1.2.3', false],
  ['1.02', '1.2', false],
  ['1.2.0', '1.2.0', false],
  ['1.0.0', '', true],
  ['', '1.0.0', false],
  ['', '', true],
])('versionIsGreaterThan(%j, %j) returns %s', (a, b, newer) => {
  expect(versionIsGreaterThan(a, b)).toBe(newer);
});

test.each([
  ['149', false, 150, false],
  ['150', false, 150, true],
  ['149', false, 1, true],
  ['149', false, 0, true],
  ['1', false, 150, true],
  ['', false, 150, true],
  ['6000123', true, 123, true],
  ['6000123', true, 124, false],
  ['16000', true, 150, true],
  ['6000123', false, 124, true],
])(
  'build %j (Android: %s) with the minimum %i is supported: %s',
  (text, isAndroid, minimum, ok) => {
    expect(buildIsSupported(readBuildNumber(text, isAndroid), minimum)).toBe(ok);
  },
);
