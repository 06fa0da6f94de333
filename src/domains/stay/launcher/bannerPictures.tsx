import { type ReactNode, useId } from 'react';
import { View } from 'react-native';
import { Circle, Defs, LinearGradient, Path, Stop, Svg } from 'react-native-svg';
import { Text } from '@/ui/text/Text';
import { useSelectedAppearanceMode } from '@/ui/theme/appearance';
import { useTheme } from '@/ui/theme/ThemeProvider';
import type { ColorKey } from '@/ui/theme/themes';

interface Props {
  size: number;
  /** Start and end of the gradient: x1, y1, x2, y2. */
  line: [number, number, number, number];
  colors: [ColorKey, ColorKey, ColorKey];
  /** Single colour that replaces the gradient in the dark theme. */
  darkColor: ColorKey;
  /** Renders the shapes. `paint` is the URL of the gradient, for `fill` or `stroke`. */
  children: (paint: string) => ReactNode;
}

/** Renders an SVG image with a gradient. */
function Painted({ size, line: [x1, y1, x2, y2], colors, darkColor, children }: Props) {
  const id = useId();
  const theme = useTheme();
  const isDark = useSelectedAppearanceMode() === 'dark';
  return (
    <Svg width={size} height={size} aria-hidden>
      <Defs>
        <LinearGradient id={id} gradientUnits="userSpaceOnUse" {...{ x1, y1, x2, y2 }}>
          {colors.map((color, index) => (
            <Stop
              key={color}
              offset={[0, 0.495, 1][index]}
              stopColor={theme.colors[isDark ? darkColor : color]}
            />
          ))}
        </LinearGradient>
      </Defs>
      {children(`url(#${id})`)}
    </Svg>
  );
}

const success = ['gradientSuccess1', 'gradientSuccess2', 'gradientSuccess3'] as const;

/** Shows a ring that fills clockwise, with the percentage in its centre. */
export function ProgressSVG({ progressPercentage }: { progressPercentage: number }) {
  const length = (progressPercentage * 36 * Math.PI) / 100;
  return (
    <View style={{ width: 40, height: 40, alignItems: 'center', justifyContent: 'center' }}>
      <View style={{ position: 'absolute' }}>
        <Painted size={40} line={[38, 38, 2, 2]} colors={[...success]} darkColor="canvas">
          {paint => (
            <>
              <Circle cx={20} cy={20} r={18} fill="none" stroke="#485962" strokeWidth={1.5} />
              {progressPercentage > 0 && (
                <Circle
                  cx={20}
                  cy={20}
                  r={18}
                  fill="none"
                  stroke={paint}
                  strokeWidth={3}
                  strokeDasharray={[length, 999]}
                  transform="rotate(270 20 20)"
                />
              )}
            </>
          )}
        </Painted>
      </View>
      <Text size="s" bold color="white">
        {`${progressPercentage}%`}
      </Text>
    </View>
  );
}

/** Shows a circular arrow, like the usual icon for "undo". */
export const ReturnSVG = () => (
  <Painted size={36} line={[3.722, 4.875, 29.947, 32.26]} colors={[...success]} darkColor="white">
    {paint => (
      <Path
        d="M10.05 8.5A12.375 12.375 0 1 1 5.63 18M10.05 8.5V1.75M10.05 8.5H16.8"
        fill="none"
        stroke={paint}
        strokeWidth={1.5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    )}
  </Painted>
);

const walker =
  'M152,80a32,32,0,1,0-32-32A32,32,0,0,0,152,80Zm0-48a16,16,0,1,1-16,16A16,16,0,0,1,152,32Zm64,112a8,8,0,0,1-8,8c-35.31,0-52.95-17.81-67.12-32.12-2.74-2.77-5.36-5.4-8-7.84l-13.43,30.88,37.2,26.57A8,8,0,0,1,160,176v56a8,8,0,0,1-16,0V180.12l-31.07-22.2L79.34,235.19A8,8,0,0,1,72,240a7.84,7.84,0,0,1-3.19-.67,8,8,0,0,1-4.15-10.52l54.08-124.37c-9.31-1.65-20.92,1.2-34.7,8.58a163.88,163.88,0,0,0-30.57,21.77,8,8,0,0,1-10.95-11.66c2.5-2.35,61.69-57.23,98.72-25.08,3.83,3.32,7.48,7,11,10.57C166.19,122.7,179.36,136,208,136A8,8,0,0,1,216,144Z';

/** Shows a person who leaves with a suitcase. */
export const CheckoutNowSVG = () => (
  <Painted
    size={36}
    line={[1.25, 3.25, 30.475, 36.768]}
    colors={['gradientPrimary1', 'gradientPrimary2', 'gradientPrimary3']}
    darkColor="white"
  >
    {paint => (
      <>
        <Path d={walker} transform="translate(5.5 1) scale(0.135)" fill={paint} />
        <Path
          d="M12.6 16.6 8.6 22.4M3 22.6H10A1.4 1.4 0 0 1 11.4 24V31A1.4 1.4 0 0 1 10 32.4H3A1.4 1.4 0 0 1 1.6 31V24A1.4 1.4 0 0 1 3 22.6ZM3.8 33.9H3.9M9.1 33.9H9.2"
          fill="none"
          stroke={paint}
          strokeWidth={1.6}
          strokeLinecap="round"
        />
      </>
    )}
  </Painted>
);
