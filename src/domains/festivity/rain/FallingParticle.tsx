import { useCallback } from 'react';
import Animated, {
  useAnimatedStyle,
  useFrameCallback,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { deviceInfo } from '@/platform/deviceInfo';
import { useWhileSeen } from '@/ui/motion/useWhileSeen';
import { useScreenSize } from '@/ui/screen/useScreenSize';
import { Drawing } from './Drawing';
import { ENDLESS, fall, type Particle, swing } from './particle';

/** Time in which a particle sways once to each side, in milliseconds. */
const BREATH = 1500;
/** Distance that a particle sways to each side, in points. */
const SWAY = 4;

interface Props {
  particle: Particle;
  duration: number;
  withBlur: boolean;
  /** Rotates the particle in three dimensions. */
  tumbles: boolean;
  isCalm: boolean;
  /** Called once, when the particle has left the screen for good. */
  onLanded: () => void;
}

/** Animates a falling particle on the UI thread. Its shape is rendered only once. */
export function FallingParticle({
  particle,
  duration,
  withBlur,
  tumbles,
  isCalm,
  onLanded,
}: Props) {
  const { shape, size, speed, side, phase, period } = particle;
  const { width, height } = useScreenSize();
  const y = useSharedValue(particle.y * height);
  const time = useSharedValue(0);
  const isFalling = useSharedValue(true);
  const sways = !isCalm && !deviceInfo.isTestRunner;

  const frames = useFrameCallback(({ timeSinceFirstFrame }) => {
    if (!isFalling.get()) return;
    const comesBack = duration === ENDLESS || timeSinceFirstFrame <= duration;
    const next = fall(y.get(), speed, height, comesBack);
    if (next === null) {
      isFalling.set(false);
      scheduleOnRN(onLanded);
      return;
    }
    y.set(next);
    time.set(timeSinceFirstFrame);
  });
  // Pauses endless rain while another screen covers it. Rain with a `duration` continues behind the
  // other screen, so that it doesn’t last longer than planned.
  const rest = useCallback(() => {
    frames.setActive(true);
    return () => frames.setActive(duration !== ENDLESS);
  }, [frames, duration]);
  useWhileSeen(rest);

  const place = useAnimatedStyle(() => {
    const sway = sways ? swing(time.get(), BREATH) : 0;
    const moves = [
      { translateY: y.get() },
      { translateX: particle.x * width + side * SWAY * sway },
    ];
    if (!tumbles) return { transform: [...moves, { rotate: `${0.3 * sway}rad` }] };
    const turn = isCalm ? 0 : swing(time.get(), period, phase);
    return {
      transform: [
        ...moves,
        { rotateY: `${0.7 * turn}rad` },
        { rotateZ: `${0.9 * turn}rad` },
        { rotateX: `${0.9 * turn}rad` },
      ],
    };
  });

  const pivot = [shape?.origin?.x || size / 2, shape?.origin?.y || size, 0];
  return (
    <Animated.View
      style={[{ position: 'absolute', width: size, height: size, transformOrigin: pivot }, place]}
    >
      <Drawing particle={particle} withBlur={withBlur} />
    </Animated.View>
  );
}
