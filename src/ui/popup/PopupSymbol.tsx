import { useId } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Defs, LinearGradient, Path, Stop, Svg } from 'react-native-svg';
import { useTheme } from '../theme/ThemeProvider';

export type PopupSymbolName = 'info' | 'attention' | 'sound';

const info =
  'M10 0a10 10 0 1 1 0 20 10 10 0 0 1 0-20ZM10 4.6a1.25 1.25 0 1 0 0 2.5 1.25 1.25 0 0 0 0-2.5ZM10 8.4a1 1 0 0 0-1 1v5a1 1 0 0 0 2 0v-5a1 1 0 0 0-1-1Z';
const attention =
  'M24.5 4a20 20 0 1 1 0 40 20 20 0 0 1 0-40ZM24.5 13a2.2 2.2 0 0 0-2.2 2.2v9.6a2.2 2.2 0 0 0 4.4 0v-9.6a2.2 2.2 0 0 0-2.2-2.2ZM24.5 30a2.5 2.5 0 1 0 0 5 2.5 2.5 0 0 0 0-5Z';
const sound =
  'M3.4 8.8h2.9l4-3.5a1 1 0 0 1 1.7.8v11.8a1 1 0 0 1-1.7.8l-4-3.5H3.4a1.4 1.4 0 0 1-1.4-1.4v-3.6a1.4 1.4 0 0 1 1.4-1.4Z' +
  'M14.53 7.92A6.1 6.1 0 0 1 14.53 16.08A.9.9 0 0 1 13.2 14.88A4.3 4.3 0 0 0 13.2 9.12A.9.9 0 0 1 14.53 7.92Z' +
  'M16.76 4.49A10.1 10.1 0 0 1 16.76 19.51A.9.9 0 0 1 15.55 18.17A8.3 8.3 0 0 0 15.55 5.83A.9.9 0 0 1 16.76 4.49Z';

/** Width and height of each symbol's drawing, and its SVG path. */
const shapes = {
  info: ['20 20', info],
  attention: ['49 48', attention],
  sound: ['24 24', sound],
} as const;

export function PopupSymbol({
  symbol,
  style,
}: {
  symbol: PopupSymbolName;
  style?: StyleProp<ViewStyle>;
}) {
  const id = useId();
  const { colors } = useTheme();
  const isInfo = symbol === 'info';
  const [box, shape] = shapes[symbol];

  return (
    <Svg width={40} height={40} viewBox={`0 0 ${box}`} style={style} aria-hidden>
      <Defs>
        <LinearGradient id={id} gradientUnits="userSpaceOnUse" x1="4.5" y1="4" x2="44.5" y2="44">
          <Stop offset="0" stopColor={isInfo ? colors.gradientWarning1 : colors.gradientDanger1} />
          <Stop offset="1" stopColor={isInfo ? colors.gradientWarning2 : colors.gradientDanger2} />
        </LinearGradient>
      </Defs>
      <Path fillRule="evenodd" fill={`url(#${id})`} d={shape} />
    </Svg>
  );
}
