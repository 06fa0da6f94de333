import { useEffect, useId } from 'react';
import { View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { Circle, Defs, Path, RadialGradient, Stop, Svg } from 'react-native-svg';
import { deviceInfo } from '@/platform/deviceInfo';
import { useScreenSize } from '../screen/useScreenSize';

export function TwinklingStars() {
  const { width } = useScreenSize();
  return (
    <View style={{ position: 'absolute', inset: 0, pointerEvents: 'none' }} aria-hidden>
      <TwinklingStar x={width - 100} y={60} />
      <TwinklingStar x={width - 80} y={80} />
      <TwinklingStar x={width - 60} y={70} />
    </View>
  );
}

const LARGEST = 0.7;
/** Limits of the pause before a star appears again, in milliseconds. */
const SHORTEST_PAUSE = 4000;
const LONGEST_PAUSE = 20000;

const breathing = { duration: 1200, easing: Easing.inOut(Easing.quad) };

/** Shows a twinkling star for a moment, at random intervals. */
export function TwinklingStar({ x, y }: { x: number; y: number }) {
  const id = useId();
  const breath = useSharedValue(0);

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const wait = () => {
      timer = setTimeout(
        () => {
          if (deviceInfo.isTestRunner) return breath.set(LARGEST);
          breath.set(withRepeat(withTiming(LARGEST, breathing), 2, true));
          wait();
        },
        Math.max(SHORTEST_PAUSE, Math.random() * LONGEST_PAUSE),
      );
    };
    wait();
    return () => clearTimeout(timer);
  }, [breath]);

  const look = useAnimatedStyle(() => ({
    transform: [
      { translateX: x },
      { translateY: y },
      { rotate: `${Math.sin(breath.get() * 2 * Math.PI) * 0.3 + 0.25}rad` },
      { scale: breath.get() },
    ],
  }));

  return (
    <Animated.View style={[{ position: 'absolute', width: 24, height: 24 }, look]}>
      <Svg width={24} height={24} viewBox="0 0 24 24">
        <Defs>
          <RadialGradient id={id}>
            <Stop offset={0} stopColor="white" stopOpacity={0.7} />
            <Stop offset={1} stopColor="white" stopOpacity={0} />
          </RadialGradient>
        </Defs>
        <Circle cx={12} cy={12} r={8} fill={`url(#${id})`} />
        <Path
          d="M12 0C12.6 8 16 11.4 24 12C16 12.6 12.6 16 12 24C11.4 16 8 12.6 0 12C8 11.4 11.4 8 12 0Z"
          fill="white"
        />
      </Svg>
    </Animated.View>
  );
}
