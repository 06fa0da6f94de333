import { type ReactNode, useId } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Circle, Defs, G, LinearGradient, Rect, Stop, Svg } from 'react-native-svg';
import { lightenDarkenColor } from '@/core/colors';
import { useSelectedAppearanceMode } from '@/ui/theme/appearance';
import { useTheme } from '@/ui/theme/ThemeProvider';

export interface EmblemProps {
  size: number;
  style?: StyleProp<ViewStyle>;
}

/**
 * Shows an SVG icon on a coloured square with rings. Cards without a photo show this image instead.
 * The icon's coordinates go from 0 to 132 in both directions.
 */
export function Emblem({
  size,
  style,
  radius = 0,
  rings,
  children,
}: EmblemProps & { radius?: number; rings: number[]; children: ReactNode }) {
  const id = useId();
  const { colors } = useTheme();
  const isDark = useSelectedAppearanceMode() === 'dark';
  const shade = (color: string) => (isDark ? lightenDarkenColor(color, -20) : color);
  return (
    <Svg width={size} height={size} viewBox="0 0 132 132" style={style}>
      <Defs>
        <LinearGradient id={id} gradientUnits="userSpaceOnUse" x1={0} y1={0} x2={132} y2={132}>
          <Stop offset={0} stopColor={shade(colors.gradientPrimary1)} />
          <Stop offset={0.495} stopColor={shade(colors.gradientPrimary2)} />
          <Stop offset={1} stopColor={shade(colors.gradientPrimary3)} />
        </LinearGradient>
      </Defs>
      <Rect width={132} height={132} rx={radius} fill={`url(#${id})`} />
      <G fill={isDark ? colors.black : colors.white}>
        {rings.map(ring => (
          <Circle key={ring} cx={66} cy={66} r={ring} opacity={0.2} />
        ))}
        {children}
      </G>
    </Svg>
  );
}
