/*
 * Checks the rules of the blowing game: loudness, strength of a breath, movement of the bar, and
 * places of the candles.
 */
import { calculateDecibels, getBlowIntensity, placeCandles, runBar } from './game';

/**
 * The sign alternates, so the root mean square of the samples is exactly `amplitude`.
 */
const tone = (amplitude: number) =>
  Array.from({ length: 400 }, (_, i) => (i % 2 ? 1 : -1) * amplitude);

test.each([
  ['the loudest sound', tone(2 ** 15 - 1), 90.3],
  ['a tenth of that amplitude', tone(3277), 70.3],
  ['silence', tone(0), Number.NEGATIVE_INFINITY],
])('the samples of the microphone are converted to decibels: %s', (_, samples, decibels) => {
  expect(calculateDecibels(samples)).toBeCloseTo(decibels, 1);
});

// 42.5 dB is halfway between 15 and 70 dB, but gives only 0.04, because the strength follows the
// amplitude. Values outside the range are limited to 0 or 1.
test.each([
  ['android', 15, 0],
  ['android', 42.5, 0.04],
  ['android', 64, 0.5],
  ['android', 80, 1],
  ['ios', 30, 0],
  ['ios', 69, 0.5],
  ['ios', 75, 1],
  ['ios', Number.NEGATIVE_INFINITY, 0],
] as const)('on %s, %d dB give a breath of strength %d', (phone, decibels, intensity) => {
  expect(getBlowIntensity(decibels, phone)).toBeCloseTo(intensity, 1);
});

test('the bar fills within 1.7 seconds while the guest blows, and empties within 4 seconds afterwards', () => {
  expect(runBar(0, true)).toEqual({ to: 1, duration: 1700 });
  expect(runBar(0.7, false)).toEqual({ to: 0, duration: 2800 });
  expect(runBar(0.5, true)).toEqual({ to: 1, duration: 850 });
});

test.each([
  ['a one-year-old', 1, [100]],
  ['a three-year-old', 3, [27, 100, 173]],
  ['a grandmother', 80, [27, 56.2, 85.4, 114.6, 143.8, 173]],
  ['an unknown age', undefined, [27, 56.2, 85.4, 114.6, 143.8, 173]],
  ['a baby', 0, []],
])(
  'the cake has one candle for each year of the guest’s age, but at most six: %s',
  (_, age, places) => {
    // The row is 254 - 2 * 54 = 146 wide and starts at 27, so it ends at 173, and a single candle
    // stands at 100.
    const candles = placeCandles(age, 254, 54);
    expect(candles.map(({ x }) => Math.round(10 * x) / 10)).toEqual(places);
  },
);
