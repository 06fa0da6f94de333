import { type ReactNode, useEffect } from 'react';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { useTestSettings } from '@/records/demo/testSettings';

const breath = { duration: 1000, easing: Easing.bezier(0.25, 0.1, 0.25, 1) };

/** Fades its children in and out continuously. */
export function PulseWrapper({ children }: { children: ReactNode }) {
  const { isTestRunner } = useTestSettings();
  const opacity = useSharedValue(1);
  const style = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  useEffect(() => {
    if (isTestRunner) return;
    opacity.set(withRepeat(withTiming(0.5, breath), -1, true));
    return () => cancelAnimation(opacity);
  }, [opacity, isTestRunner]);
  return <Animated.View style={style}>{children}</Animated.View>;
}
