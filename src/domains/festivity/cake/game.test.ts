import { calculateDecibels, getBlowIntensity, placeCandles, runBar } from './game';

const tone = (amplitude: number) =>
  Array.from({ length: 400 }, (_, i) => (i % 2 ? 1 : -1) * amplitude);

test.each([
  ['a full scale', tone(2 ** 15 - 1), 90.3],
  ['a tenth of it', tone(3277), 70.3],
  ['silence', tone(0), Number.NEGATIVE_INFINITY],
])('the level of %s', (_, samples, decibels) => {
  expect(calculateDecibels(samples)).toBeCloseTo(decibels, 1);
});

test.each([
  ['android', 15, 0],
  ['android', 42.5, 0.04],
  ['android', 64, 0.5],
  ['android', 80, 1],
  ['ios', 30, 0],
  ['ios', 69, 0.5],
  ['ios', 75, 1],
  ['ios', Number.NEGATIVE_INFINITY, 0],
] as const)('on %s, %d dB blow at %d', (phone, decibels, intensity) => {
  expect(getBlowIntensity(decibels, phone)).toBeCloseTo(intensity, 1);
});

test('the bar fills in 1.7 seconds, drains in 4, and goes on from where it is', () => {
  expect(runBar(0, true)).toEqual({ to: 1, duration: 1700 });
  expect(runBar(0.7, false)).toEqual({ to: 0, duration: 2800 });
  expect(runBar(0.5, true)).toEqual({ to: 1, duration: 850 });
});

test.each([
  ['a one-year-old', 1, [100]],
  ['a three-year-old', 3, [27, 100, 173]],
  ['a grandmother', 80, [27, 56.2, 85.4, 114.6, 143.8, 173]],
  ['nobody in particular', undefined, [27, 56.2, 85.4, 114.6, 143.8, 173]],
  ['a baby', 0, []],
])('the candles of %s stand in a row on the cake', (_, age, places) => {
  const candles = placeCandles(age, 254, 54);
  expect(candles.map(({ x }) => Math.round(10 * x) / 10)).toEqual(places);
});
