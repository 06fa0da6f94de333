/** Time that a tier or the mascot needs to fall onto the cake, in milliseconds. */
const FALL = 330;
/**
 * Times at which the cake’s tiers start to fall, the lowest tier first, and duration of the whole
 * animation. All are in milliseconds.
 */
export const tierStarts = [320, 620, 920];
export const OPENING = 2000;
/**
 * Time at which the mascot lands in the cake, and duration of the mascot’s whole animation. Both
 * start when the candles go out, and are in milliseconds.
 */
export const DROP_IN = 1000;
export const FINALE = 5000;

/**
 * Returns how much a soft object is deformed after an impact. The value swings around 0. The first
 * swing reaches about 1, and each further swing is smaller.
 */
export function wobble(time: number) {
  'worklet';
  return time <= 0 ? 0 : 1.6 * Math.exp(-time / 130) * Math.sin((time / 280) * 2 * Math.PI);
}

/**
 * Returns the height of a falling object, from 1 at the start to 0 on the ground, and how much the
 * object is deformed after landing. `time` is in milliseconds.
 */
export function fallOnto(time: number) {
  'worklet';
  const share = Math.min(1, Math.max(0, time / FALL));
  return { height: 1 - share ** 2, hit: wobble(time - FALL) };
}

/**
 * Returns how much the cake is compressed. Each tier and the mascot compress it for a moment when
 * they land.
 */
export function getPress(opening: number, finale: number) {
  'worklet';
  let press = 0.13 * wobble(finale - DROP_IN);
  for (const start of tierStarts) press += 0.035 * wobble(opening - start - FALL);
  return press;
}

export const startOfDrop = DROP_IN - FALL;

/**
 * Returns the angle of the mascot’s wings, in degrees. The mascot raises them while it falls, and
 * waves with them afterwards.
 */
export function getWave(finale: number) {
  'worklet';
  const time = finale - DROP_IN - 350;
  const share = Math.min(1, Math.max(0, 1 - time / (FINALE - DROP_IN - 350)));
  return time < 0 ? 128 : 118 + 20 * Math.sin(time / 65) * Math.min(1, 3 * share);
}
