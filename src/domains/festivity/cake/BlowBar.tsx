import { View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { gradient } from '@/ui/theme/gradient';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { useLineGradient } from '@/ui/theme/useLineGradient';

const HEIGHT = 36;
const EDGE = 2;

interface Props {
  width: number;
  blowProgress: SharedValue<number>;
}

/** Shows a bar that fills while the guest blows. When it is full, the candles go out. */
export function BlowBar({ width, blowProgress }: Props) {
  const { colors } = useTheme();
  const stops = useLineGradient();
  const maxBarFill = width - 2 * EDGE;
  const fill = useAnimatedStyle(() => ({
    transform: [{ translateX: (blowProgress.get() - 1) * maxBarFill }],
  }));
  return (
    <View
      style={{
        width,
        height: HEIGHT,
        padding: EDGE,
        borderRadius: HEIGHT / 2,
        backgroundColor: colors.canvas,
      }}
    >
      <View style={{ flex: 1, borderRadius: HEIGHT / 2 - EDGE, overflow: 'hidden' }}>
        <Animated.View
          style={[{ flex: 1, borderRadius: HEIGHT / 2 - EDGE }, gradient(180, ...stops), fill]}
        />
      </View>
    </View>
  );
}
