import { bulge, generate, generateLine } from './curve';
import { snowy } from './snow';

test('the bar is flat at rest, and bulges while the key is in it', () => {
  const rest = bulge(0);
  expect(rest).toEqual({ height: 0, width: 24, progress: 0.5 });
  expect(generate(390, 64, 14, rest.height, rest.width, rest.progress)).toBe(
    'M 0 14 a 14 14 0 0 1 14 -14 L 171.0000 0 L 169.0000 0' +
      ' C 174.0000 0 185.0000 0.0000 195.0000 0.0000 S 216.0000 0 221.0000 0' +
      ' L 376 0 a 14 14 0 0 1 14 14 L 390 64 L 0 64 Z',
  );

  const raised = bulge(1);
  expect(raised).toEqual({ height: 13, width: expect.closeTo(29.51, 2), progress: 1 });
  expect(generate(390, 64, 14, 13, 29.5, 1)).toContain(
    'C 171.5000 0 175.0000 -13.0000 195.0000 -13.0000 S 218.5000 0 228.5000 0',
  );
});

test('the snow follows the bar closely, from edge to edge', () => {
  const band = generateLine(390, 14, 13, 29.5, 1);
  const [, ...corners] = snowy(band, 4, 20, 3).split(/[MLQ]/);
  const points = corners.map(corner => corner.trim().split(' ').map(Number));
  const at = (from: number, to: number) =>
    points.filter(([x = 0]) => x >= from && x <= to).map(([, y = 0]) => y);

  expect(Math.min(...points.map(([x = 0]) => x))).toBeLessThan(1);
  expect(Math.max(...points.map(([x = 0]) => x))).toBeGreaterThan(389);
  expect(Math.min(...at(30, 140))).toBeGreaterThanOrEqual(-3);
  expect(Math.max(...at(30, 140))).toBeLessThanOrEqual(8);
  expect(Math.min(...at(185, 205))).toBeLessThan(-9);
});
