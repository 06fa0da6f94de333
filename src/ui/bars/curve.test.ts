import { bulge, generate, generateLine } from './curve';
import { snowy } from './snow';

const pointsOf = (path: string) => {
  const [, ...corners] = path.split(/[MLQ]/);
  return corners.map(corner => corner.trim().split(' ').map(Number));
};

test.each([320, 390, 834])(
  'a tab bar with a width of %i points has a curve only around the button of the digital key',
  width => {
    /**
     * Returns the x coordinates of the raised part of the bar's top edge. 0 is the middle of the
     * bar.
     */
    const risen = (progress: number) => {
      const top = bulge(progress);
      const bar = generate(width, 64, 14, top.height, top.width, top.progress);
      // A deviation of 0 makes `snowy` divide the path into short lines without moving its points.
      const edge = pointsOf(snowy(bar, 1, 4, 0));
      return edge.filter(([, y = 0]) => y < -6).map(([x = 0]) => Math.round(x - width / 2));
    };
    expect(risen(0)).toEqual([]);
    const sides = risen(1);
    expect(Math.min(...sides)).toBeLessThan(-10);
    expect(Math.min(...sides)).toBeGreaterThan(-30);
    expect(Math.max(...sides)).toBeGreaterThan(10);
    expect(Math.max(...sides)).toBeLessThan(30);
  },
);

test('the snow on the tab bar follows its whole top edge, including the curve', () => {
  const band = generateLine(390, 14, 13, 29.5, 1);
  const points = pointsOf(snowy(band, 4, 20, 3));
  const at = (from: number, to: number) =>
    points.filter(([x = 0]) => x >= from && x <= to).map(([, y = 0]) => y);

  expect(Math.min(...points.map(([x = 0]) => x))).toBeLessThan(1);
  expect(Math.max(...points.map(([x = 0]) => x))).toBeGreaterThan(389);
  expect(Math.min(...at(30, 140))).toBeGreaterThanOrEqual(-3);
  expect(Math.max(...at(30, 140))).toBeLessThanOrEqual(8);
  expect(Math.min(...at(185, 205))).toBeLessThan(-9);
});
