import { type ReactNode, useEffect } from 'react';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';

const duration = 500;

export function PopIn({ children }: { children: ReactNode }) {
  const opacity = useSharedValue(0);
  const scale = useSharedValue(0);
  const style = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [{ scale: scale.get() }],
  }));
  useEffect(() => {
    opacity.set(withTiming(1, { duration }));
    scale.set(withSpring(1, { duration }));
  }, [opacity, scale]);
  return <Animated.View style={style}>{children}</Animated.View>;
}
