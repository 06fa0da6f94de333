import { randomFloatBetween } from '@/core/random';

/** A random quantity: anything between two bounds, or a value give or take so many percent of it. */
export type Range = { min: number; max: number };
type Deviated = { value: number; deviationPercentage: number };

/** One burst. Lengths in points, times in milliseconds. */
export interface ParticleConfig {
  amountOfParticles: number;
  /** The deviations are percentages of the coordinates. */
  origin: { x: number; y: number; xDeviation?: number; yDeviation?: number };
  /** A circle's radius, a square's side. */
  size: Range | Deviated;
  /** Degrees: 0 to the right, 90 upwards. */
  angle: Deviated;
  flyTravel: Range;
  /** How far they fall below the end of their flight. */
  fallTravel: Range;
  flyDuration: Range | Deviated;
  fallDuration: Range | Deviated;
  fadeDuration: Range | Deviated;
  colors: string[];
  delay: Range;
  /** The phone vibrates once. */
  useHaptics: boolean;
}

export function deviatedValue(value: number, percentage: number) {
  const deviation = (value * percentage) / 100;
  return value + randomFloatBetween(-deviation, deviation);
}

const draw = (quantity: Range | Deviated) =>
  'deviationPercentage' in quantity
    ? deviatedValue(quantity.value, quantity.deviationPercentage)
    : randomFloatBetween(quantity.min, quantity.max);

/** What one piece of confetti does, decided when it is made. */
export function createParticle(config: ParticleConfig) {
  const { origin, colors } = config;
  const startX = deviatedValue(origin.x, origin.xDeviation ?? 0);
  const startY = deviatedValue(origin.y, origin.yDeviation ?? 0);
  const angle = (draw(config.angle) * Math.PI) / 180;
  const distance = draw(config.flyTravel);
  const endY = startY - Math.sin(angle) * distance;
  return {
    start: { x: startX, y: startY },
    /** Where it stops flying and begins to fall. */
    peak: { x: startX + Math.cos(angle) * distance, y: endY },
    ground: endY + draw(config.fallTravel),
    size: draw(config.size),
    isRound: Math.random() < 0.5,
    color: colors[Math.floor(Math.random() * colors.length)] ?? 'transparent',
    delay: draw(config.delay),
    fly: draw(config.flyDuration),
    fall: draw(config.fallDuration),
    fade: draw(config.fadeDuration),
  };
}
