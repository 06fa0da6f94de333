import { useId } from 'react';
import { Defs, LinearGradient, Path, Stop, Svg } from 'react-native-svg';
import { useTheme } from '@/ui/theme/ThemeProvider';
import type { ColorKey } from '@/ui/theme/themes';
import type { KeyState } from '../rules/keyScreenStatus';
import { KEY_BOX, KEY_PATH } from './keyPath';

/** From one end of the gradient to the other. */
const success: ColorKey[] = ['gradientSuccess1', 'gradientSuccess2', 'gradientSuccess3'];
const warning: ColorKey[] = ['gradientWarning1', 'gradientWarning2'];
const danger: ColorKey[] = ['gradientDanger1', 'gradientDanger2'];

const gradients: Record<KeyState | 'disabled', ColorKey[]> = {
  active: success,
  timeout: success,
  working: warning,
  unavailable: warning,
  error: danger,
  blocked: danger,
  disabled: ['gray'],
};

interface Props {
  size: number;
  state: KeyState | 'disabled';
}

export function GradientKey({ size, state }: Props) {
  const id = useId();
  const { colors } = useTheme();
  const stops = gradients[state];
  return (
    <Svg width={size} height={size} viewBox={KEY_BOX}>
      <Defs>
        <LinearGradient id={id} gradientUnits="userSpaceOnUse" x1={3} y1={4} x2={252} y2={253}>
          {stops.map((stop, index) => (
            <Stop key={stop} offset={index / (stops.length - 1 || 1)} stopColor={colors[stop]} />
          ))}
        </LinearGradient>
      </Defs>
      <Path d={KEY_PATH} fill={`url(#${id})`} fillRule="evenodd" clipRule="evenodd" />
    </Svg>
  );
}
