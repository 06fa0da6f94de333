import { type ReactNode, useId, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Defs, LinearGradient, Rect, Stop, Svg } from 'react-native-svg';
import { useTheme } from '../theme/ThemeProvider';
import { useLineGradient } from '../theme/useLineGradient';

interface Props {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** Draws a frame with the brand's gradient around its children. */
export function GradientBox({ children, style }: Props) {
  const id = useId();
  const [start, middle, end] = useLineGradient();
  const { space } = useTheme();
  const [{ width, height }, setSize] = useState({ width: 0, height: 0 });
  return (
    <View
      onLayout={({ nativeEvent: { layout } }) => layout.width > 0 && setSize(layout)}
      style={[{ padding: space.m }, style]}
    >
      <Svg
        width={width + 4}
        height={height + 2}
        style={{ position: 'absolute', left: -2, top: -2, pointerEvents: 'none' }}
      >
        <Defs>
          <LinearGradient
            id={id}
            gradientUnits="userSpaceOnUse"
            x1={-80}
            y1={100}
            x2={280}
            y2={100}
            gradientTransform="rotate(60)"
          >
            <Stop offset={0} stopColor={start} />
            <Stop offset={0.5} stopColor={middle} />
            <Stop offset={1} stopColor={end} />
          </LinearGradient>
        </Defs>
        <Rect
          x={1}
          y={1}
          width={width + 2}
          height={height}
          rx={8}
          fill="none"
          stroke={`url(#${id})`}
          strokeWidth={2}
        />
      </Svg>
      {children}
    </View>
  );
}
