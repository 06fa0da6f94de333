/** Duration of a fall, in milliseconds. */
const FALL = 330;
/**
 * Start times of the falling tiers, the lowest first, and the end of the animation. Milliseconds.
 */
export const tierStarts = [320, 620, 920];
export const OPENING = 2000;
/**
 * Time at which the mascot lands in the cake, and the end of the last animation. Milliseconds after
 * the candles are out.
 */
export const DROP_IN = 1000;
export const FINALE = 5000;

/**
 * Returns how far a soft object is deformed after an impact: about 1 at first, then less with each
 * swing.
 */
export function wobble(time: number) {
  'worklet';
  return time <= 0 ? 0 : 1.6 * Math.exp(-time / 130) * Math.sin((time / 280) * 2 * Math.PI);
}

/**
 * Returns the remaining height of a falling object as a part of the whole, and its deformation
 * after landing.
 */
export function fallOnto(time: number) {
  'worklet';
  const share = Math.min(1, Math.max(0, time / FALL));
  return { height: 1 - share ** 2, hit: wobble(time - FALL) };
}

/** Returns how far the cake is compressed, because it gives way each time something lands on it. */
export function getPress(opening: number, finale: number) {
  'worklet';
  let press = 0.13 * wobble(finale - DROP_IN);
  for (const start of tierStarts) press += 0.035 * wobble(opening - start - FALL);
  return press;
}

export const startOfDrop = DROP_IN - FALL;

/**
 * Returns the angle of the mascot's wings, in degrees. They are raised during the fall and wave
 * afterwards.
 */
export function getWave(finale: number) {
  'worklet';
  const time = finale - DROP_IN - 350;
  const share = Math.min(1, Math.max(0, 1 - time / (FINALE - DROP_IN - 350)));
  return time < 0 ? 128 : 118 + 20 * Math.sin(time / 65) * Math.min(1, 3 * share);
}
