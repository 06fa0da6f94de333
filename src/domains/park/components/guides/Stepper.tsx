import { View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useScreenSize } from '@/ui/screen/useScreenSize';
import { useSelectedAppearanceMode } from '@/ui/theme/appearance';
import { spaceDefaults as space } from '@/ui/theme/scales';
import { useTheme } from '@/ui/theme/ThemeProvider';

interface Props {
  count: number;
  first: number;
  at: SharedValue<number>;
}

/**
 * Shows a bar for each slide of a guide, and highlights the bar of the current slide. A guide with
 * a single slide has no bars.
 */
export function Stepper({ count, ...row }: Props) {
  const { insets } = useScreenSize();
  if (count === 1) return null;
  return (
    <View
      style={{
        position: 'absolute',
        top: 1.8 * space.xxl + insets.top,
        left: space.l,
        right: space.l,
        flexDirection: 'row',
        gap: space.m,
        pointerEvents: 'none',
      }}
    >
      {Array.from({ length: count }, (_, index) => (
        <Step key={index} index={index} last={count - 1} {...row} />
      ))}
    </View>
  );
}

interface StepProps extends Omit<Props, 'count'> {
  index: number;
  last: number;
}

function Step({ index, last, first, at }: StepProps) {
  const { colors } = useTheme();
  const isDark = useSelectedAppearanceMode() === 'dark';
  const light = useAnimatedStyle(() => {
    const current = Math.min(last, Math.max(0, Math.round(at.get()) - first));
    return { opacity: current === index ? 0.95 : 0.6 };
  });
  return (
    <Animated.View
      style={[
        {
          flex: 1,
          height: 6,
          borderRadius: 3,
          backgroundColor: isDark ? colors.black : colors.white,
        },
        light,
      ]}
    />
  );
}
