import { randomFloatBetween } from '@/core/random';

/**
 * Points at equal distances on the outline of a flame, which has the shape of a drop. The first
 * point is the tip.
 */
const points = (() => {
  const drop = Array.from({ length: 721 }, (_, index) => {
    const turn = (index / 360) * Math.PI;
    return [
      7.2 + 10.4 * Math.sin(turn) * Math.abs(Math.sin(turn / 2)) ** 1.5,
      16.1 - 15.8 * Math.cos(turn),
    ] as const;
  });
  let length = 0;
  const measured = drop.map((point, index) => {
    const [x, y] = drop[index - 1] ?? point;
    length += Math.hypot(point[0] - x, point[1] - y);
    return { point, length };
  });
  const count = Math.round(length);
  return Array.from(
    { length: count },
    (_, index) => measured.find(each => each.length >= (index / count) * length)?.point ?? [0, 0],
  );
})();

/** Vertical position of the flame’s lower end, in the units of the candle’s drawing. */
const FOOT = 32;

/**
 * Returns the SVG path of a flame. The flame leans by `sway` radians, and its outline has small
 * random deviations.
 */
export function drawFlame(pieceLength: number, straying: number, sway: number) {
  'worklet';
  const count = Math.round(points.length / pieceLength);
  const ends = Array.from({ length: count }, (_, index) => {
    const [x = 0, y = 0] = points[Math.floor((index / count) * points.length)] ?? [];
    const stray = index === 0 ? 0 : straying;
    return [
      x + (FOOT - y) * Math.tan(sway) + randomFloatBetween(-stray, stray),
      y + randomFloatBetween(-stray, stray),
    ] as const;
  });
  const [tip = [0, 0]] = ends;
  let path = `M${tip[0].toFixed(2)},${tip[1].toFixed(2)}`;
  for (let index = 1; index < count; index++) {
    const [x, y] = ends[index] ?? tip;
    const next = ends[index + 1];
    // Each curve ends halfway to the next point, so that the curves meet smoothly. The last curve
    // ends at the tip.
    const [endX, endY] = next ? [(x + next[0]) / 2, (y + next[1]) / 2] : tip;
    path += `Q${x.toFixed(2)},${y.toFixed(2)},${endX.toFixed(2)},${endY.toFixed(2)}`;
  }
  return `${path}Z`;
}
