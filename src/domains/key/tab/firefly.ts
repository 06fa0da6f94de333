/** Position of the light that moves across the key button, in points. */
export interface Point {
  x: number;
  y: number;
}

/** Highest and lowest speed of the light, in points per frame. */
interface Speed {
  max: number;
  min: number;
}

/**
 * Distance from the start or the destination within which the light moves more slowly, in points.
 */
const EASING_THRESHOLD = 10;

function move(from: number, to: number, left: number, { max, min }: Speed) {
  'worklet';
  if (Math.round(from) === Math.round(to)) return from;
  const toGo = Math.abs(to - from);
  const gone = Math.abs(left - from);
  const near = toGo < EASING_THRESHOLD ? toGo : gone;
  const step = near < EASING_THRESHOLD ? Math.max((max * near) / EASING_THRESHOLD, min) : max;
  return from + Math.sign(to - from) * step;
}

/**
 * Returns the position of the light in the next frame. `from` is the current position, `to` is the
 * destination, and `left` is the point where the movement started.
 */
export function getNewDestination(from: Point, to: Point, left: Point, speed: Speed): Point {
  'worklet';
  return { x: move(from.x, to.x, left.x, speed), y: move(from.y, to.y, left.y, speed) };
}

export function hasArrived(at: Point, to: Point) {
  'worklet';
  return Math.round(at.x) === Math.round(to.x) && Math.round(at.y) === Math.round(to.y);
}
