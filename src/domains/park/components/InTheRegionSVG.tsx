import { useId } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Circle, Defs, G, LinearGradient, Path, Rect, Stop, Svg } from 'react-native-svg';
import { useSelectedAppearanceMode } from '@/app/components/theme/appearance';
import { useTheme } from '@/app/components/theme/ThemeProvider';
import { lightenDarkenColor } from '@/app/core/colors';

/** Its round hole is cut out, as the ways around it run the other way. */
const pin =
  'M66 40a9.5 9.5 0 0 0-9.5 9.5c0 6.4 6.2 11.4 8.7 14.2a1.1 1.1 0 0 0 1.6 0c2.5-2.8 8.7-7.8 8.7-14.2A9.5 9.5 0 0 0 66 40z' +
  'M66 46a3.4 3.4 0 1 1 0 6.8a3.4 3.4 0 1 1 0-6.8z';

/** Stands for all that lies around a park. */
export function InTheRegionSVG({ size, style }: { size: number; style?: StyleProp<ViewStyle> }) {
  const id = useId();
  const { colors } = useTheme();
  const isDark = useSelectedAppearanceMode() === 'dark';
  const shade = (color: string) => (isDark ? lightenDarkenColor(color, -20) : color);
  return (
    <Svg width={size} height={size} viewBox="0 0 132 132" style={style}>
      <Defs>
        <LinearGradient id={id} gradientUnits="userSpaceOnUse" x1={0} y1={0} x2={136} y2={136}>
          <Stop offset={0} stopColor={shade(colors.gradientPrimary1)} />
          <Stop offset={0.495} stopColor={shade(colors.gradientPrimary2)} />
          <Stop offset={1} stopColor={shade(colors.gradientPrimary3)} />
        </LinearGradient>
      </Defs>
      <Rect width={136} height={136} fill={`url(#${id})`} />
      <G fill={isDark ? colors.black : colors.white}>
        {[42, 30, 18].map(radius => (
          <Circle key={radius} cx={66} cy={66} r={radius} opacity={0.2} />
        ))}
        <Circle cx={49} cy={71} r={2} />
        <Circle cx={94} cy={77} r={3} />
        <Circle cx={92} cy={33} r={2} />
        <Path d={pin} fillRule="evenodd" />
      </G>
    </Svg>
  );
}
