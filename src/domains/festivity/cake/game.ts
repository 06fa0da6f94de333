import { randomFloatBetween } from '@/core/random';

export const BLOW_THRESHOLD = 0.5;
/**
 * Time in which the bar fills completely while the guest blows, and time in which it empties
 * afterwards. Both are in milliseconds.
 */
export const BAR_INFLATION_DURATION = 1700;
export const BAR_DEFLATION_DURATION = 4000;
const MOST_CANDLES = 6;

/** Returns the volume of 16-bit samples in decibels. The loudest sound has about 90 decibels. */
export function calculateDecibels(samples: ArrayLike<number>) {
  let squares = 0;
  for (let index = 0; index < samples.length; index++) squares += (samples[index] ?? 0) ** 2;
  return 20 * Math.log10(Math.sqrt(squares / samples.length));
}

/** Decibels of the weakest and the strongest breath, by platform. */
const ranges = { android: [15, 70], ios: [30, 75] } as const;

/**
 * Returns the strength of a breath from 0 to 1. It is proportional to the amplitude of the sound,
 * and not to the decibels, so that quiet noise has little effect.
 */
export function getBlowIntensity(decibels: number, phone: keyof typeof ranges) {
  'worklet';
  const amplitude = (level: number) => 10 ** (level / 20);
  const [quiet, loud] = ranges[phone];
  const share = (amplitude(decibels) - amplitude(quiet)) / (amplitude(loud) - amplitude(quiet));
  return Math.min(1, Math.max(0, share));
}

/**
 * Returns the value to which the bar moves after a breath has started or ended, and the duration of
 * this movement in milliseconds.
 */
export function runBar(progress: number, isBlowing: boolean) {
  'worklet';
  return isBlowing
    ? { to: 1, duration: (1 - progress) * BAR_INFLATION_DURATION }
    : { to: 0, duration: progress * BAR_DEFLATION_DURATION };
}

/** Returns the positions of the candles, in a slightly irregular row. */
export function placeCandles(age: number | undefined, cakeWidth: number, margin: number) {
  const count = Math.min(age ?? MOST_CANDLES, MOST_CANDLES);
  const row = cakeWidth - 2 * margin;
  return Array.from({ length: count }, (_, index) => ({
    x: margin / 2 + row * (count === 1 ? 0.5 : index / (count - 1)),
    y: index % 2 ? randomFloatBetween(-13, 0) : randomFloatBetween(-25, -13),
  }));
}
