import { randomFloatBetween } from '@/core/random';

/** Shape of a particle as an SVG path, and the size of its drawing. */
export interface ParticleShape {
  path: string;
  srcWidth: number;
  srcHeight: number;
  /** Point around which the particle rotates. By default, it is the middle of the lower edge. */
  origin?: { x: number; y: number };
  /**
   * How far `path` extends beyond its drawing area, as a share of the area's longer side. The area
   * is `srcWidth` wide and `srcHeight` high.
   */
  reach?: number;
}

/** Value of `duration` for rain that never ends. */
export const ENDLESS = -1;

export const MOST_BLUR = 6;

interface Looks {
  svgPaths: ParticleShape[];
  svgColors: string[];
  sizeFactor: number;
  speedFactor: number;
}

const pick = <Item>(items: Item[]) => items[Math.floor(Math.random() * items.length)];

export const createParticle = ({ svgPaths, svgColors, sizeFactor, speedFactor }: Looks) => ({
  /**
   * Start position, as parts of the screen’s width and height. Particles start up to one screen
   * height above the top.
   */
  x: Math.random(),
  y: -Math.random(),
  shape: pick(svgPaths),
  color: pick(svgColors),
  /** Speed, in points per frame. */
  speed: randomFloatBetween(1.5, 3.5) * speedFactor,
  size: randomFloatBetween(12, 24) * sizeFactor,
  blur: randomFloatBetween(0, MOST_BLUR),
  /** Direction of the first sway: 1 is to the right, -1 is to the left. */
  side: Math.random() < 0.5 ? -1 : 1,
  phase: randomFloatBetween(0, Math.PI),
  period: randomFloatBetween(1000, 3000),
});
export type Particle = ReturnType<typeof createParticle>;

/** Vertical position at which a particle starts again, in points. It is just above the screen. */
const TOP = -20;

/**
 * Returns the particle’s vertical position one frame later, or null if it has left the screen for
 * good.
 */
export function fall(y: number, speed: number, bottom: number, comesBack: boolean) {
  'worklet';
  if (y + speed <= bottom) return y + speed;
  return comesBack ? TOP : null;
}

/**
 * Returns a value that swings smoothly between -1 and 1. `period` is the time of one swing to each
 * side, in milliseconds. `phase` is the angle at the start, in radians.
 */
export function swing(time: number, period: number, phase = 0) {
  'worklet';
  const way = (time / period) % 2;
  const part = way > 1 ? 2 - way : way;
  const breath = part < 0.5 ? 2 * part * part : 1 - 2 * (1 - part) * (1 - part);
  return Math.sin(phase + 2 * Math.PI * breath);
}
