import { useEffect, useId } from 'react';
import { PixelRatio } from 'react-native';
import Animated, {
  interpolateColor,
  useAnimatedProps,
  useSharedValue,
  withSpring,
} from 'react-native-reanimated';
import { Circle, Defs, G, Mask, Path, Svg, type SvgProps } from 'react-native-svg';

const AnimatedCircle = Animated.createAnimatedComponent(Circle);

/**
 * Number of pieces that form the ring. Each piece has one colour, and together they look like a
 * gradient.
 */
const PIECES = 72;
/** Position on the ring at which the gradient starts, as a part of the full circle. */
const TURN = 1 / 14;

interface Props extends SvgProps {
  colors: string[];
  backgroundColor?: string;
  percentageComplete?: number;
  radius?: number;
  strokeWidth?: number;
  backgroundStrokeWidth?: number;
}

/** Draws a ring that fills clockwise from the top. */
export function CircularProgress({
  colors,
  backgroundColor = '#F0F8FF',
  percentageComplete = 0,
  radius = 80,
  strokeWidth = 6,
  backgroundStrokeWidth = 6,
  ...rest
}: Props) {
  const id = useId();
  const r = PixelRatio.roundToNearestPixel(radius - strokeWidth / 2);
  const length = 2 * Math.PI * r;

  const progress = useSharedValue(0);
  useEffect(() => {
    progress.set(
      withSpring(percentageComplete / 100, { mass: 1, damping: 20, stiffness: 12, velocity: 1 }),
    );
  }, [progress, percentageComplete]);
  const filled = useAnimatedProps(() => ({
    strokeDashoffset: length * (1 - progress.get()),
    // Hides the line at 0 %, because its round ends would still be visible.
    opacity: progress.get() > 0.001 ? 1 : 0,
  }));

  const point = (part: number) => {
    const angle = 2 * Math.PI * part;
    return `${radius + r * Math.sin(angle)} ${radius - r * Math.cos(angle)}`;
  };
  const colorAt = (part: number) =>
    interpolateColor(
      (part - TURN + 1) % 1,
      colors.map((_, index) => index / (colors.length - 1)),
      colors,
    );

  return (
    <Svg width={2 * radius + 2} height={2 * radius + 2} aria-hidden {...rest}>
      <Defs>
        <Mask id={id}>
          <AnimatedCircle
            animatedProps={filled}
            cx={radius}
            cy={radius}
            r={r}
            transform={`rotate(-90 ${radius} ${radius})`}
            fill="none"
            stroke="white"
            strokeWidth={strokeWidth}
            strokeLinecap="round"
            strokeDasharray={[length, length]}
          />
        </Mask>
      </Defs>
      <Circle
        cx={radius}
        cy={radius}
        r={r}
        fill="none"
        stroke={backgroundColor}
        strokeWidth={backgroundStrokeWidth}
      />
      <G mask={`url(#${id})`}>
        {Array.from({ length: PIECES }, (_, piece) => (
          <Path
            key={piece}
            // Each piece overlaps the next one, so that there are no gaps.
            d={`M${point(piece / PIECES)}A${r} ${r} 0 0 1 ${point((piece + 1.3) / PIECES)}`}
            fill="none"
            stroke={colorAt((piece + 0.5) / PIECES)}
            strokeWidth={strokeWidth + 2}
          />
        ))}
      </G>
    </Svg>
  );
}
