import { useEffect, useEffectEvent, useRef, useState } from 'react';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { vibrate } from '@/core/vibrate';
import { createParticle, type ParticleConfig } from './particle';

interface Props {
  config: ParticleConfig;
  /** Called when the last particle has landed. */
  onFinished?: () => void;
}

/** Shows one burst of confetti over its parent. */
export function ParticleGroup({ config, onFinished }: Props) {
  const [particles] = useState(() =>
    Array.from({ length: config.amountOfParticles }, () => createParticle(config)),
  );
  const landed = useRef(0);
  const finish = useEffectEvent(() => onFinished?.());
  const { useHaptics, delay } = config;

  useEffect(() => {
    if (particles.length === 0) finish();
  }, [particles]);

  useEffect(() => {
    if (!useHaptics) return;
    const timer = setTimeout(vibrate, (delay.min + delay.max) / 2);
    return () => clearTimeout(timer);
  }, [useHaptics, delay]);

  const onLanded = () => {
    landed.current++;
    if (landed.current === particles.length) onFinished?.();
  };
  return particles.map((particle, index) => (
    <ConfettiParticle key={index} particle={particle} onLanded={onLanded} />
  ));
}

interface ParticleProps {
  particle: ReturnType<typeof createParticle>;
  onLanded: () => void;
}

function ConfettiParticle({ particle, onLanded }: ParticleProps) {
  const { start, peak, ground, size, isRound, color, delay, fly, fall, fade } = particle;
  const x = useSharedValue(start.x);
  const y = useSharedValue(start.y);
  const opacity = useSharedValue(1);
  const turn = useSharedValue(0);
  const land = useEffectEvent(onLanded);

  useEffect(() => {
    const done = () => land();
    const flight = { duration: fly, easing: Easing.out(Easing.exp) };
    const linear = (duration: number) => ({ duration, easing: Easing.linear });
    const afterFlight = delay + fly;
    x.set(withDelay(delay, withTiming(peak.x, flight)));
    y.set(
      withDelay(
        delay,
        withSequence(
          withTiming(peak.y, flight),
          withTiming(ground, linear(fall), () => scheduleOnRN(done)),
        ),
      ),
    );
    opacity.set(withDelay(afterFlight, withTiming(0, linear(fade))));
    turn.set(withDelay(afterFlight, withRepeat(withTiming(2, { duration: fall / 2 }), -1, true)));
  }, [x, y, opacity, turn, peak, ground, delay, fly, fall, fade]);

  const style = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [
      { translateX: x.get() },
      { translateY: y.get() },
      { rotate: `${isRound ? 0 : turn.get()}rad` },
    ],
  }));
  const side = isRound ? 2 * size : size;
  return (
    <Animated.View
      style={[
        {
          position: 'absolute',
          // The position of a circle is its centre, and the position of a square is its top left
          // corner.
          left: isRound ? -size : 0,
          top: isRound ? -size : 0,
          width: side,
          height: side,
          borderRadius: isRound ? size : 0,
          backgroundColor: color,
        },
        style,
      ]}
    />
  );
}
