/**
 * Smallest acceleration of a strong movement, as a multiple of gravity. Picking up the phone stays
 * below it.
 */
const STRONG = 1.8;
/**
 * A shake consists of `MOVES` strong movements within `SPAN` milliseconds. Movements within
 * `NEXT_SHAKE_DELAY_MS` milliseconds after a shake don’t count.
 */
const SPAN = 1000;
const MOVES = 3;
const NEXT_SHAKE_DELAY_MS = 1000;

interface Force {
  x: number;
  y: number;
  z: number;
}

/**
 * Creates a function that receives each measurement of the sensor, and returns true when a shake is
 * complete. `now` is the time of the measurement, in milliseconds.
 */
export function createShakeDetector() {
  let moves: number[] = [];
  let last = Number.NEGATIVE_INFINITY;
  return ({ x, y, z }: Force, now: number) => {
    if (Math.hypot(x, y, z) < STRONG || now - last < NEXT_SHAKE_DELAY_MS) return false;
    moves = [...moves.filter(move => now - move < SPAN), now];
    if (moves.length < MOVES) return false;
    moves = [];
    last = now;
    return true;
  };
}
