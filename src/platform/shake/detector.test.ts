import { createShakeDetector } from './detector';

const strong = { x: 2, y: 0.5, z: 1 };
const calm = { x: 0, y: 0.2, z: 1 };

test.each([
  ['no shake when the phone lies still', [0, 100, 200, 300, 400].map(at => [calm, at] as const), 0],
  ['no shake when there is one strong movement', [[strong, 0] as const, [calm, 100] as const], 0],
  [
    'no shake when strong movements are a second apart',
    [0, 1000, 2000, 3000].map(at => [strong, at] as const),
    0,
  ],
  [
    'one shake when there are three quick movements',
    [0, 100, 200].map(at => [strong, at] as const),
    1,
  ],
  [
    'one shake when the movements continue',
    [0, 100, 200, 300, 400, 500, 600].map(at => [strong, at] as const),
    1,
  ],
  [
    'two shakes when there is a pause between them',
    [0, 100, 200, 2000, 2100, 2200].map(at => [strong, at] as const),
    2,
  ],
])('the shake detector reports %s', (_, measured, shakes) => {
  const isShake = createShakeDetector();
  expect(measured.filter(([force, at]) => isShake(force, at))).toHaveLength(shakes);
});
