import { useId } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Defs, LinearGradient, Path, Stop, Svg } from 'react-native-svg';
import { useBrand, useTheme } from '../theme/ThemeProvider';
import type { ColorKey } from '../theme/themes';

export type GradientIconState =
  'active' | 'timeout' | 'working' | 'unavailable' | 'error' | 'blocked' | 'disabled';

const success: ColorKey[] = ['gradientSuccess1', 'gradientSuccess2', 'gradientSuccess3'];
const warning: ColorKey[] = ['gradientWarning1', 'gradientWarning2'];
const danger: ColorKey[] = ['gradientDanger1', 'gradientDanger2'];
const gray: ColorKey[] = ['gradientGray1', 'gradientGray2'];

/** Colours of each state's gradient, from start to end. */
export const stateGradients: Record<GradientIconState, ColorKey[]> = {
  active: success,
  timeout: success,
  working: warning,
  unavailable: warning,
  error: danger,
  blocked: danger,
  disabled: gray,
};

interface Props {
  size: number;
  state: GradientIconState;
  path: string;
  originalIconViewbox: { width: number; height: number };
  style?: StyleProp<ViewStyle>;
}

export function GradientIcon({ size, state, path, originalIconViewbox, style }: Props) {
  const id = useId();
  const { colors } = useTheme();
  const { ORX } = useBrand();
  const { width, height } = originalIconViewbox;
  const stops: ColorKey[] =
    ORX && stateGradients[state] === success ? ['primary'] : stateGradients[state];

  return (
    <Svg width={size} height={size} viewBox={`0 0 ${width} ${height}`} style={style}>
      <Defs>
        <LinearGradient id={id} gradientUnits="userSpaceOnUse" x1={0} y1={0} x2={width} y2={height}>
          {stops.map((stop, index) => (
            <Stop key={stop} offset={index / (stops.length - 1 || 1)} stopColor={colors[stop]} />
          ))}
        </LinearGradient>
      </Defs>
      <Path d={path} fill={`url(#${id})`} fillRule="evenodd" clipRule="evenodd" />
    </Svg>
  );
}
