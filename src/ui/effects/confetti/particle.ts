import { randomFloatBetween } from '@/core/random';

/**
 * Limits of a random value. `Deviated` describes such a value by its average and its largest
 * deviation.
 */
export type Range = { min: number; max: number };
type Deviated = { value: number; deviationPercentage: number };

/** Settings of one burst of confetti. Lengths are in points, and times in milliseconds. */
export interface ParticleConfig {
  amountOfParticles: number;
  /** Start position of the particles. The deviations are percentages of the coordinates. */
  origin: { x: number; y: number; xDeviation?: number; yDeviation?: number };
  /** Size of a particle: the radius of a circle, or the side of a square. */
  size: Range | Deviated;
  /** Direction in which the particles fly, in degrees. 0 is to the right, and 90 is up. */
  angle: Deviated;
  flyTravel: Range;
  /** Distance that the particles fall after flying up. */
  fallTravel: Range;
  flyDuration: Range | Deviated;
  fallDuration: Range | Deviated;
  fadeDuration: Range | Deviated;
  colors: string[];
  delay: Range;
  /** Vibrates the phone once during the burst. */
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

/** Returns a particle with random values within the settings. */
export function createParticle(config: ParticleConfig) {
  const { origin, colors } = config;
  const startX = deviatedValue(origin.x, origin.xDeviation ?? 0);
  const startY = deviatedValue(origin.y, origin.yDeviation ?? 0);
  const angle = (draw(config.angle) * Math.PI) / 180;
  const distance = draw(config.flyTravel);
  const endY = startY - Math.sin(angle) * distance;
  return {
    start: { x: startX, y: startY },
    /** Highest point, where the particle starts to fall. */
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
