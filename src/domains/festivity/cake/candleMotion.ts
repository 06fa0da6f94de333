import { Extrapolation, interpolate } from 'react-native-reanimated';
import { randomFloatBetween } from '@/core/random';

/** Milliseconds until the first candle falls onto the cake. */
export const CANDLE_FALL_DELAY = 2000;
/** At half its fall a candle is turned that many times as far as when it stands. */
const CANDLE_FALL_ROTATE_FACTOR = 5;

/** `fall` and `outro` run from 0 to 1: while it comes, and while it goes. */
interface Moment {
  fall: number;
  outro: number;
}

/** How far it leans, in radians. `angle` is its own; on its way out it turns to the nearer side. */
export function getLean({ fall, outro }: Moment, angle: number, isLeft: boolean) {
  'worklet';
  const aside = isLeft ? 0.3 : -0.3;
  const leaving = interpolate(outro, [0, 0.7, 1], [angle, aside, aside]);
  const resting = angle * (1 - outro) + leaving;
  return interpolate(fall, [0.5, 1], [resting * CANDLE_FALL_ROTATE_FACTOR, resting]);
}

/** It drops past its place, settles, hops when it is blown out and rises. */
export function getHeight({ fall, outro }: Moment, y: number, cakeY: number) {
  'worklet';
  const place = y + interpolate(outro, [0, 0.2, 0.3, 0.6], [0, -4, 4, -20]);
  return interpolate(fall, [0, 0.9, 1], [-cakeY - 200, place + 8, place]);
}

export function getBodyOpacity(outro: number) {
  'worklet';
  return interpolate(outro, [0.6, 0.7], [1, 0], Extrapolation.CLAMP);
}

/** How far the flame sways, by the clock's milliseconds. */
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

/** Of the pieces that a flame's outline is drawn in, and how far their ends stray. */
export const pieceLength: WalkerRange = [4, 6];
export const straying: WalkerRange = [0.5, 1];
/** The largest step in a frame. */
const WALKER_SPEED = 0.03;

/** One frame's step to a target that is drawn anew whenever it is reached. */
export function walk({ value, target }: Walker, [min, max]: WalkerRange, blowIntensity: number) {
  'worklet';
  const step = WALKER_SPEED * (0.3 + 0.7 * blowIntensity) * (target > value ? 1 : -1);
  const next = value + step;
  const isThere = step > 0 ? next >= target : next <= target;
  return { value: next, target: isThere ? randomFloatBetween(min, max) : target };
}
