/** Milliseconds of a fall, of a tier as of whoever comes last. */
const FALL = 330;
/** When each tier begins to fall, the lowest first, and when all has come to rest. */
export const tierStarts = [320, 620, 920];
export const OPENING = 2000;
/** When the candles are out: somebody drops in, together with the sound, and waves for a while. */
export const DROP_IN = 1000;
export const FINALE = 5000;

/** Soft things swing when something hits them: about 1 at first, less each time. */
export function wobble(time: number) {
  'worklet';
  return time <= 0 ? 0 : 1.6 * Math.exp(-time / 130) * Math.sin((time / 280) * 2 * Math.PI);
}

/** How much of its way something still has to fall, and how much it is squashed once it has landed. */
export function fallOnto(time: number) {
  'worklet';
  const share = Math.min(1, Math.max(0, time / FALL));
  return { height: 1 - share ** 2, hit: wobble(time - FALL) };
}

/** All that stands on the plate gives way a little each time that something lands on it. */
export function getPress(opening: number, finale: number) {
  'worklet';
  let press = 0.13 * wobble(finale - DROP_IN);
  for (const start of tierStarts) press += 0.035 * wobble(opening - start - FALL);
  return press;
}

export const startOfDrop = DROP_IN - FALL;

/** How far the mascot's wings are raised, in degrees: up while it falls, then it waves. */
export function getWave(finale: number) {
  'worklet';
  const time = finale - DROP_IN - 350;
  const share = Math.min(1, Math.max(0, 1 - time / (FINALE - DROP_IN - 350)));
  return time < 0 ? 128 : 118 + 20 * Math.sin(time / 65) * Math.min(1, 3 * share);
}
