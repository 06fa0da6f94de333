import { Platform, type StyleProp, View, type ViewStyle } from 'react-native';
import mascot from '@/assets/images/pimmo-above-the-fold.png';
import sky from '@/assets/images/starry-sky.jpg';
import { lightenDarkenColor } from '@/core/colors';
import { TovemaImage } from '../images/TovemaImage';
import { useSelectedAppearanceMode } from '../theme/appearance';
import { gradient } from '../theme/gradient';
import { useBrand, useTheme } from '../theme/ThemeProvider';

interface Props {
  style?: StyleProp<ViewStyle>;
  height?: number;
  /**
   * Adds an image above the gradient. On iOS, it becomes visible when the guest pulls the screen
   * down.
   */
  overscrollSurprise?: boolean;
}

export function HeaderGradient({ style, height = 500, overscrollSurprise = false }: Props) {
  const { colors, space } = useTheme();
  const { TVK } = useBrand();
  const isDark = useSelectedAppearanceMode() === 'dark';
  const stops = [colors.gradientPrimary1, colors.gradientPrimary2, colors.gradientPrimary3];

  return (
    <View
      style={[{ position: 'absolute', left: -space.l, right: -space.l, height }, style]}
      aria-hidden
    >
      <View
        style={[
          { flex: 1 },
          gradient(315, ...stops.map(stop => (isDark ? lightenDarkenColor(stop, -20) : stop))),
        ]}
      />
      {overscrollSurprise && Platform.OS === 'ios' && (
        <View style={{ position: 'absolute', bottom: '100%', width: '100%' }}>
          <TovemaImage localSource={sky} style={{ width: '100%', height: 300 }} />
          {TVK && (
            <View style={{ position: 'absolute', bottom: 0, right: space.xxl }}>
              <TovemaImage localSource={mascot} style={{ width: 140, height: 140 }} />
            </View>
          )}
        </View>
      )}
    </View>
  );
}
