/** Multiples of gravity, which alone makes 1. A phone that is picked up or put down stays below. */
const STRONG = 1.8;
/** Milliseconds in which so many strong moves make a shake, and in which the next one doesn't count. */
const SPAN = 1000;
const MOVES = 3;
const NEXT_SHAKE_DELAY_MS = 1000;

interface Force {
  x: number;
  y: number;
  z: number;
}

/** True for the measurement that completes a shake. `now` in milliseconds. */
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
