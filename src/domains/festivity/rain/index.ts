/** A shape that falls, in the box in which it is drawn; it turns about its origin. */
export interface ParticleShape {
  path: string;
  srcWidth: number;
  srcHeight: number;
  origin?: { x: number; y: number };
}

interface ParticleRainProps {
  svgPaths: ParticleShape[];
  svgColors: string[];
  sizeFactor: number;
  numberOfParticles: number;
  /** Milliseconds. */
  duration: number;
  withBlur: boolean;
  festivity: 'snow' | 'valentine' | 'birthday';
}

export const ParticleRain = (_: ParticleRainProps) => null;
export const Snow = (_: { delay?: number; infinite?: boolean }) => null;
