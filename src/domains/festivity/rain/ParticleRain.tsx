import { useRef, useState } from 'react';
import { Platform, View } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import { useMetrics } from '@/analytics/metrics';
import { Delay } from '@/ui/screen/Delay';
import { snowAtom } from '../data/snow';
import { useShake } from '../data/useShake';
import { FallingParticle } from './FallingParticle';
import { createParticle, type ParticleShape } from './particle';

interface Props extends Omit<ShowerProps, 'onEnd'> {
  /** Delay before the first particles fall, in milliseconds. */
  delay?: number;
  /** Stops the rain until the phone is shaken. */
  isStopped?: boolean;
}

/**
 * Shows particles that fall in front of the whole screen. They ignore taps, and start again when
 * the phone is shaken.
 */
export function ParticleRain({ delay = 0, isStopped = false, ...shower }: Props) {
  const { festivity } = shower;
  const { logEvent } = useMetrics();
  const [hasEnded, setHasEnded] = useState(false);
  const isOver = hasEnded || isStopped;

  const replay = () => {
    logEvent('FestivityInteraction', { festivity_name: festivity, interaction: 'shake' });
    if (Platform.OS === 'android' && festivity === 'snow') snowAtom.set(true);
    setHasEnded(false);
  };
  useShake({ onShake: isOver ? replay : undefined });

  return (
    <View
      aria-hidden
      testID={`${festivity}-rain`}
      style={{ position: 'absolute', inset: 0, overflow: 'hidden', pointerEvents: 'none' }}
    >
      <Delay ms={delay}>{!isOver && <Shower {...shower} onEnd={() => setHasEnded(true)} />}</Delay>
    </View>
  );
}

interface ShowerProps {
  festivity: 'snow' | 'valentine' | 'birthday';
  /** Possible shapes and colours. Each particle gets a random shape and a random colour. */
  svgPaths: ParticleShape[];
  svgColors: string[];
  sizeFactor?: number;
  speedFactor?: number;
  numberOfParticles?: number;
  /**
   * Duration of the rain in milliseconds, or `ENDLESS`. During this time, particles that have
   * reached the lower edge start again at the top.
   */
  duration?: number;
  withBlur?: boolean;
  onEnd: () => void;
}

function Shower({
  festivity,
  svgPaths,
  svgColors,
  sizeFactor = 1,
  speedFactor = 1,
  numberOfParticles = Platform.OS === 'android' ? 18 : 28,
  duration = 10_000,
  withBlur = true,
  onEnd,
}: ShowerProps) {
  // True if the guest prefers reduced motion. There are then half as many particles, and they don’t
  // sway.
  const isCalm = useReducedMotion();
  const [particles] = useState(() =>
    Array.from({ length: Math.ceil(numberOfParticles / (isCalm ? 2 : 1)) }, () =>
      createParticle({ svgPaths, svgColors, sizeFactor, speedFactor }),
    ),
  );
  const falling = useRef(particles.length);
  const land = () => {
    falling.current--;
    if (falling.current === 0) onEnd();
  };
  return particles.map((particle, index) => (
    <FallingParticle
      key={index}
      particle={particle}
      duration={duration}
      withBlur={withBlur}
      tumbles={festivity === 'birthday'}
      isCalm={isCalm}
      onLanded={land}
    />
  ));
}
