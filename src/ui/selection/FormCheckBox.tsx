import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Circle, G, Path, Rect, Svg } from 'react-native-svg';
import { useTheme } from '../theme/ThemeProvider';
import { useLineGradient } from '../theme/useLineGradient';
import { BrandGradient } from './BrandGradient';

/** SVG path of a check mark, on a grid of 1024 by 1024 units. */
export const PATH_CHECKMARK =
  'M930 322l-512 512a48 48 0 0 1-68 0l-224-224a48 48 0 1 1 68-68L384 732 862 254a48 48 0 0 1 68 68Z';

const CheckMark = ({ x, size }: { x: number; size: number }) => (
  <G transform={`translate(${x} ${x}) scale(${size / 1024})`}>
    <Path d={PATH_CHECKMARK} fill="#FFFFFF" />
  </G>
);

interface CheckBoxProps {
  value?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Shows whether a checkbox is checked. The row around it handles taps and has the label. */
export function FormCheckBox({ value = false, style }: CheckBoxProps) {
  const { colors } = useTheme();
  const stops = useLineGradient();
  return (
    <View
      aria-hidden
      style={[{ width: 24, height: 24, alignItems: 'center', justifyContent: 'center' }, style]}
    >
      <BrandGradient
        width={24}
        height={24}
        stops={stops}
        x={12}
        y={12}
        reach={24}
        draw={fill =>
          value ? (
            <>
              <Rect width={24} height={24} rx={6} fill={fill} />
              <CheckMark x={4} size={16} />
            </>
          ) : (
            <>
              <Rect width={24} height={24} rx={6} fill={colors.light} />
              <Rect x={2} y={2} width={20} height={20} rx={4} fill={colors.white} />
            </>
          )
        }
      />
    </View>
  );
}

interface BadgeProps {
  size?: 's' | 'l';
  style?: StyleProp<ViewStyle>;
}

/** Shows a check mark for a completed item. */
export function CheckmarkBadge({ size, style }: BadgeProps) {
  const { colors } = useTheme();
  const diameter = size === 's' ? 14 : 22;
  const middle = diameter / 2;
  return (
    <Svg width={diameter} height={diameter} style={style} aria-hidden>
      <Circle cx={middle} cy={middle} r={middle} fill={colors.white} />
      <Circle cx={middle} cy={middle} r={middle - 2} fill={colors.primary} />
      <CheckMark x={0.2 * diameter} size={0.6 * diameter} />
    </Svg>
  );
}
