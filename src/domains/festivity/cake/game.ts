import { randomFloatBetween } from '@/core/random';

export const BLOW_THRESHOLD = 0.5;
/** Milliseconds in which the bar runs through its whole length. */
export const BAR_INFLATION_DURATION = 1700;
export const BAR_DEFLATION_DURATION = 4000;
const MOST_CANDLES = 6;

/** How loud samples of 16 bits are: 0 for the faintest, about 90 for the loudest. */
export function calculateDecibels(samples: ArrayLike<number>) {
  let squares = 0;
  for (let index = 0; index < samples.length; index++) squares += (samples[index] ?? 0) ** 2;
  return 20 * Math.log10(Math.sqrt(squares / samples.length));
}

/** Decibels between which a breath gets stronger. */
const ranges = { android: [15, 70], ios: [30, 75] } as const;

/** From 0 to 1, by the air's movement: a whisper just above the quietest is still nothing. */
export function getBlowIntensity(decibels: number, phone: keyof typeof ranges) {
  'worklet';
  const amplitude = (level: number) => 10 ** (level / 20);
  const [quiet, loud] = ranges[phone];
  const share = (amplitude(decibels) - amplitude(quiet)) / (amplitude(loud) - amplitude(quiet));
  return Math.min(1, Math.max(0, share));
}

/** How the bar goes on from where it is, once a breath has begun or ended. */
export function runBar(progress: number, isBlowing: boolean) {
  'worklet';
  return isBlowing
    ? { to: 1, duration: (1 - progress) * BAR_INFLATION_DURATION }
    : { to: 0, duration: progress * BAR_DEFLATION_DURATION };
}

/** Where the candles stand on a cake: in a row that is nowhere quite straight. */
export function placeCandles(age: number | undefined, cakeWidth: number, margin: number) {
  const count = Math.min(age ?? MOST_CANDLES, MOST_CANDLES);
  const row = cakeWidth - 2 * margin;
  return Array.from({ length: count }, (_, index) => ({
    x: margin / 2 + row * (count === 1 ? 0.5 : index / (count - 1)),
    y: index % 2 ? randomFloatBetween(-13, 0) : randomFloatBetween(-25, -13),
  }));
}
