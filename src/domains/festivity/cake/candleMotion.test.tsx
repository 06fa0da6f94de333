/*
 * Checks the pure functions behind the candle's movement with values that can be calculated by
 * hand.
 */
import { getBodyOpacity, getHeight, getLean, getSway, walk } from './candleMotion';

const standing = { fall: 1, outro: 0 };

test('a candle turns upright while it falls, and tilts towards the middle of the cake when it disappears', () => {
  // The lean runs from 0.5 at half of the fall to 0.1 on landing. Extended back to the start, the
  // same line gives 0.9.
  expect(getLean({ fall: 0, outro: 0 }, 0.05, true)).toBeCloseTo(0.9);
  expect(getLean({ fall: 0.5, outro: 0 }, 0.05, true)).toBeCloseTo(0.5);
  expect(getLean(standing, 0.05, true)).toBeCloseTo(0.1);
  expect(getLean({ fall: 1, outro: 1 }, 0.05, true)).toBeCloseTo(0.3);
  expect(getLean({ fall: 1, outro: 1 }, 0.05, false)).toBeCloseTo(-0.3);
});

test('a candle falls slightly too far, returns, and rises when it is blown out', () => {
  const heights = [0, 0.9, 1].map(fall => getHeight({ fall, outro: 0 }, -10, 218));
  // The start is -218 - 200 = -418, and the lowest point is 8 below the resting place of -10.
  expect(heights).toEqual([-418, -2, -10]);
  expect(getHeight({ fall: 1, outro: 0.6 }, -10, 218)).toBeCloseTo(-30);
  expect([0, 0.6, 0.7, 1].map(getBodyOpacity)).toEqual([1, 1, 0, 0]);
});

test('the flame sways faster in a stronger breath', () => {
  expect(getSway(500, 0, 0)).toBeCloseTo(0.08 * Math.sin(2));
  // From a strength of 0.2 the pace is 1 + 9 * 0.2 = 2.8, which gives 1.4 after half a second.
  expect(getSway(500, 0.2, 0)).toBeCloseTo(0.08 * Math.sin(1.4));
  expect(getSway(500, 1, 1)).toBeCloseTo(0.128 * Math.sin(5));
});

test('a flickering value changes in small steps within its range', () => {
  expect(walk({ value: 4, target: 5 }, [4, 6], 0).value).toBeCloseTo(4.009);
  expect(walk({ value: 5, target: 4 }, [4, 6], 1).value).toBeCloseTo(4.97);
  // The step passes the target of 5, and the range excludes 5, so the result shows that a new
  // target was drawn.
  const arrived = walk({ value: 4.999, target: 5 }, [5.5, 6], 0);
  expect(arrived.target).toBeGreaterThanOrEqual(5.5);
  expect(arrived.target).toBeLessThan(6);
});
