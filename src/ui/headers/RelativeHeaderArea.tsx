import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useDeviceInfo } from '@/core/useDeviceInfo';
import { useScreenSize } from '../screen/useScreenSize';
import { columnInset } from '../theme/scales';
import { useTheme } from '../theme/ThemeProvider';
import { useStarryNight } from './StickyHeader';

interface Props {
  /** Adds height for a subtitle. */
  additionalHeight?: boolean;
  transparentHeader?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * Adds space above the scrolling content of a tab. The content starts 40 points above the lower
 * edge of this space. When the header shows a starry sky, the space has the sky's dark colour.
 */
export function RelativeHeaderArea({
  additionalHeight = false,
  transparentHeader = false,
  style,
}: Props) {
  const { colors, fontSizes } = useTheme();
  const { width } = useScreenSize();
  const { isTablet } = useDeviceInfo();
  const isNight = useStarryNight();
  const line = fontSizes[isTablet ? 'xl' : 'l'].lineHeight;
  return (
    <View
      style={[
        {
          height: 58 + (additionalHeight ? line : 0),
          marginHorizontal: -columnInset(width, isTablet),
          marginBottom: -40,
        },
        style,
      ]}
    >
      {isNight && !transparentHeader && (
        <View
          style={{
            position: 'absolute',
            bottom: 0,
            width: '100%',
            height: 500,
            backgroundColor: colors.bottomBar,
          }}
        />
      )}
    </View>
  );
}
