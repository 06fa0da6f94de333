import { Extrapolation, interpolate } from 'react-native-reanimated';
import { randomFloatBetween } from '@/core/random';

/** Delay before the first candle falls onto the cake, in milliseconds. */
export const CANDLE_FALL_DELAY = 2000;
/** In the middle of its fall, a candle leans five times as much as after landing. */
const CANDLE_FALL_ROTATE_FACTOR = 5;

/** Progress of a candle's arrival and of its disappearance, from 0 to 1. */
interface Moment {
  fall: number;
  outro: number;
}

/**
 * Returns the angle at which a candle leans, in radians. The candle leans most while it falls. When
 * it disappears, it tilts towards the middle of the cake.
 */
export function getLean({ fall, outro }: Moment, angle: number, isLeft: boolean) {
  'worklet';
  const aside = isLeft ? 0.3 : -0.3;
  const leaving = interpolate(outro, [0, 0.7, 1], [angle, aside, aside]);
  const resting = angle * (1 - outro) + leaving;
  return interpolate(fall, [0.5, 1], [resting * CANDLE_FALL_ROTATE_FACTOR, resting]);
}

/**
 * Returns the vertical position of a candle. A falling candle moves slightly too far down, and then
 * back up. When its flame goes out, the candle moves a little up, a little down, and then up until
 * it disappears.
 */
export function getHeight({ fall, outro }: Moment, y: number, cakeY: number) {
  'worklet';
  const place = y + interpolate(outro, [0, 0.2, 0.3, 0.6], [0, -4, 4, -20]);
  return interpolate(fall, [0, 0.9, 1], [-cakeY - 200, place + 8, place]);
}

export function getBodyOpacity(outro: number) {
  'worklet';
  return interpolate(outro, [0.6, 0.7], [1, 0], Extrapolation.CLAMP);
}

/** Returns how far a flame leans to the side, in radians. `time` is in milliseconds. */
export function getSway(time: number, blowIntensity: number, blowProgress: number) {
  'worklet';
  const pace = blowIntensity < 0.2 ? 4 : 1 + 9 * blowIntensity;
  return Math.sin((time / 1000) * pace) * 0.08 * (1 + 0.6 * blowProgress);
}

export interface Walker {
  value: number;
  target: number;
}
export type WalkerRange = readonly [min: number, max: number];

/** Range for the length of the curves in a flame's outline, in units of the candle's drawing. */
export const pieceLength: WalkerRange = [4, 6];
/** Range for the random deviation of a flame's outline, in units of the candle's drawing. */
export const straying: WalkerRange = [0.5, 1];
/** Maximum change per frame of the length and the deviation of a flame's curves. */
const WALKER_SPEED = 0.03;

/**
 * Changes a value of a flame's outline a little in each frame, so that the flame flickers. The
 * value moves towards `target`, and then gets a new random target between `min` and `max`.
 */
export function walk({ value, target }: Walker, [min, max]: WalkerRange, blowIntensity: number) {
  'worklet';
  const step = WALKER_SPEED * (0.3 + 0.7 * blowIntensity) * (target > value ? 1 : -1);
  const next = value + step;
  const isThere = step > 0 ? next >= target : next <= target;
  return { value: next, target: isThere ? randomFloatBetween(min, max) : target };
}
