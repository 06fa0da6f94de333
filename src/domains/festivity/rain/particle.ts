import { randomFloatBetween } from '@/core/random';

/** A shape that falls, in the box in which it is drawn. */
export interface ParticleShape {
  path: string;
  srcWidth: number;
  srcHeight: number;
  /** Points from the particle's corner about which it turns; the middle of its lower edge by default. */
  origin?: { x: number; y: number };
  /** How far it reaches over its box, as a share of it. */
  reach?: number;
}

/** The duration of a rain that never ends. */
export const ENDLESS = -1;

export const MOST_BLUR = 6;

interface Looks {
  svgPaths: ParticleShape[];
  svgColors: string[];
  sizeFactor: number;
  speedFactor: number;
}

const pick = <Item>(items: Item[]) => items[Math.floor(Math.random() * items.length)];

/** All that chance decides about a particle, once, before it falls. */
export const createParticle = ({ svgPaths, svgColors, sizeFactor, speedFactor }: Looks) => ({
  /** Shares of the screen: it starts somewhere within one screen's height above the top. */
  x: Math.random(),
  y: -Math.random(),
  shape: pick(svgPaths),
  color: pick(svgColors),
  /** Points in a frame. */
  speed: randomFloatBetween(1.5, 3.5) * speedFactor,
  size: randomFloatBetween(12, 24) * sizeFactor,
  blur: randomFloatBetween(0, MOST_BLUR),
  /** Which way it sways first. */
  side: Math.random() < 0.5 ? -1 : 1,
  phase: randomFloatBetween(0, Math.PI),
  period: randomFloatBetween(1000, 3000),
});
export type Particle = ReturnType<typeof createParticle>;

/** Just above the top, where a particle comes back. */
const TOP = -20;

/** Its height a frame later; null once it has left for good. */
export function fall(y: number, speed: number, bottom: number, comesBack: boolean) {
  'worklet';
  if (y + speed <= bottom) return y + speed;
  return comesBack ? TOP : null;
}

/** Swings between -1 and 1 as a breath goes in for a period and out for another. */
export function swing(time: number, period: number, phase = 0) {
  'worklet';
  const way = (time / period) % 2;
  const part = way > 1 ? 2 - way : way;
  const breath = part < 0.5 ? 2 * part * part : 1 - 2 * (1 - part) * (1 - part);
  return Math.sin(phase + 2 * Math.PI * breath);
}
