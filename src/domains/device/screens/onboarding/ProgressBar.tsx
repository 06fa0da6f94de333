import { useEffect } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { gradient } from '@/ui/theme/gradient';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { useLineGradient } from '@/ui/theme/useLineGradient';

interface Props {
  length: number;
  activeStep: number;
  style?: StyleProp<ViewStyle>;
}

/** Shows the progress of the introduction. It is hidden if there is only one step. */
export function ProgressBar({ length, activeStep, style }: Props) {
  const { colors, space } = useTheme();
  const fill = useLineGradient();
  const share = Math.min((activeStep + 1) / length, 1);
  const shown = useSharedValue(share);
  useEffect(() => {
    shown.set(withTiming(share));
  }, [share, shown]);
  const filled = useAnimatedStyle(() => ({ width: `${shown.get() * 100}%` }));

  if (length === 1) return null;
  const bar = { height: space.s / 2, borderRadius: space.s };
  return (
    <View
      role="progressbar"
      aria-label={`${activeStep + 1} / ${length}`}
      aria-valuemax={length}
      aria-valuenow={activeStep + 1}
      style={[bar, { backgroundColor: colors.shade, overflow: 'hidden' }, style]}
    >
      <Animated.View style={[bar, gradient(135, ...fill), filled]} />
    </View>
  );
}
