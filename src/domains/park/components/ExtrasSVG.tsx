import { useId } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Circle, Defs, G, LinearGradient, Path, Rect, Stop, Svg } from 'react-native-svg';
import { useSelectedAppearanceMode } from '@/app/components/theme/appearance';
import { useTheme } from '@/app/components/theme/ThemeProvider';
import { lightenDarkenColor } from '@/app/core/colors';

const square = (x: number, y: number, size: number) => `M${x} ${y}h${size}v${size}h${-size}z`;
const bar = (x: number, y: number, width: number) => `M${x} ${y}h${width}v1.5h${-width}z`;

/** The corners of the ticket's code, by which a camera finds it. */
const markers = [
  [57.5, 50.5],
  [68.5, 50.5],
  [57.5, 61.5],
] as const;
const dots = [
  [68.5, 61.5],
  [72.5, 61.5],
  [70.5, 63.5],
  [68.5, 65.5],
  [72.5, 65.5],
  [65, 53],
  [65, 58],
  [60, 58.5],
  [65, 63],
] as const;

/** A ticket of two parts, with what is printed on it cut out. */
const ticket = [
  'M57 48H75Q77 48 77 50V68Q77 70 75 70V74Q77 74 77 76V83Q77 85 75 85H57Q55 85 55 83V76Q55 74 57 74V70Q55 70 55 68V50Q55 48 57 48Z',
  ...markers.map(([x, y]) => square(x, y, 6)),
  ...dots.map(([x, y]) => square(x, y, 2)),
  ...[58.2, 62.4, 66.6, 70.8].map(x => bar(x, 71.3, 2.8)),
  bar(59, 77, 14),
  bar(59, 80.5, 9),
].join('');

/** Four points, drawn in towards the middle. */
const sparkle = (x: number, y: number, width: number) => {
  const reach = width / 2;
  const middle = `Q${x} ${y}`;
  return `M${x} ${y - reach}${middle} ${x + reach} ${y}${middle} ${x} ${y + reach}${middle} ${x - reach} ${y}${middle} ${x} ${y - reach}Z`;
};
const sparkles = [sparkle(95, 77, 11), sparkle(93, 33, 9), sparkle(36, 70, 6)].join('');

/** Stands for all the extras that there are. */
export function ExtrasSVG({ size, style }: { size: number; style?: StyleProp<ViewStyle> }) {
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
      <Rect width={132} height={132} rx={6} fill={`url(#${id})`} />
      <G fill={isDark ? colors.black : colors.white}>
        <Circle cx={66} cy={66} r={42} opacity={0.2} />
        <Circle cx={66} cy={66} r={30} opacity={0.2} />
        <G transform="rotate(6 66 66)">
          <Path d={ticket} fillRule="evenodd" />
          <Path d={markers.map(([x, y]) => square(x + 1.3, y + 1.3, 3.4)).join('')} />
        </G>
        <Path d={sparkles} />
      </G>
    </Svg>
  );
}
