import {
  type StyleProp,
  Text,
  type TextStyle,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { icons } from '@/assets/icons';
import { gradient } from '../theme/gradient';
import { useTheme } from '../theme/ThemeProvider';
import { type ColorKey, linkColor } from '../theme/themes';
import { useLineGradient } from '../theme/useLineGradient';

export const iconSizes = { xs: 12, s: 16, m: 20, l: 24, xl: 28, xxl: 36, xxxl: 48 } as const;
export type IconSize = keyof typeof iconSizes;
export type IconName = keyof typeof icons;

export interface CustomIconProps {
  name: IconName;
  size?: IconSize;
  color?: ColorKey;
  /** Shows a red dot at the top right. */
  showBadge?: boolean;
  /** Colour behind the icon. The red dot has a border in this colour. */
  backgroundColorParent?: ColorKey;
  pointerEvents?: ViewProps['pointerEvents'];
  style?: StyleProp<TextStyle>;
}

/** Shows an icon. Screen readers ignore it, so the control around it needs a label. */
export function CustomIcon({
  name,
  size = 'm',
  color = 'black',
  showBadge = false,
  backgroundColorParent = 'white',
  pointerEvents = 'auto',
  style,
}: CustomIconProps) {
  const theme = useTheme();
  const points = iconSizes[size];
  const glyph = {
    fontFamily: 'icomoon',
    fontSize: points,
    lineHeight: points,
    color: color === 'tertiary' ? linkColor(theme) : theme.colors[color],
    includeFontPadding: false,
  };
  return (
    <View style={{ pointerEvents }} aria-hidden>
      <Text allowFontScaling={false} selectable={false} style={[glyph, style]}>
        {String.fromCodePoint(icons[name])}
      </Text>
      {showBadge && (
        <DotBadge
          borderSize={2}
          style={{
            position: 'absolute',
            top: -1,
            right: -1,
            alignSelf: 'flex-end',
            borderColor: theme.colors[backgroundColorParent],
          }}
        />
      )}
    </View>
  );
}

interface DotBadgeProps {
  color?: 'red' | 'green';
  /** Width of the border around the dot, in points. Set its colour in `style`. */
  borderSize?: number;
  icon?: IconName;
  style?: StyleProp<ViewStyle>;
}

export function DotBadge({ color = 'red', borderSize = 0, icon, style }: DotBadgeProps) {
  const { colors } = useTheme();
  const diameter = 6 + 2 * borderSize + (icon ? 12 : 0);
  const green = useLineGradient();
  const fill = color === 'green' ? green : [colors.gradientDanger1, colors.gradientDanger2];
  const dot = (
    <View
      style={[
        gradient(120, ...fill),
        { width: diameter, height: diameter, borderRadius: diameter / 2, borderWidth: borderSize },
        style,
      ]}
    />
  );
  if (!icon) return dot;
  return (
    <View style={{ alignItems: 'center', justifyContent: 'center' }}>
      {dot}
      <View style={{ position: 'absolute' }}>
        <CustomIcon name={icon} size="xs" color="white" />
      </View>
    </View>
  );
}
