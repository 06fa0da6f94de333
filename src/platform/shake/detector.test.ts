import { createShakeDetector } from './detector';

const strong = { x: 2, y: 0.5, z: 1 };
const calm = { x: 0, y: 0.2, z: 1 };

test.each([
  ['a phone that lies still', [0, 100, 200, 300, 400].map(at => [calm, at] as const), 0],
  ['one bump', [[strong, 0] as const, [calm, 100] as const], 0],
  ['bumps on a walk, one a second', [0, 1000, 2000, 3000].map(at => [strong, at] as const), 0],
  ['a shake', [0, 100, 200].map(at => [strong, at] as const), 1],
  ['a long shake', [0, 100, 200, 300, 400, 500, 600].map(at => [strong, at] as const), 1],
  ['two shakes', [0, 100, 200, 2000, 2100, 2200].map(at => [strong, at] as const), 2],
])('%s', (_, measured, shakes) => {
  const isShake = createShakeDetector();
  expect(measured.filter(([force, at]) => isShake(force, at))).toHaveLength(shakes);
});
