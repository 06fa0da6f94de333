import { useEffect, useEffectEvent, useId, useRef } from 'react';
import type { ViewStyle } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  ReduceMotion,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withDelay,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { Defs, G, Path, RadialGradient, Stop, Svg } from 'react-native-svg';
import { scheduleOnRN, scheduleOnUI } from 'react-native-worklets';
import { deviceInfo } from '@/platform/deviceInfo';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { BALLOON_AMOUNT, BALLOON_HEIGHT, BALLOON_WIDTH, type ColorPair } from '../rules/balloons';

interface Point {
  x: number;
  y: number;
}
export interface Pop extends Point {
  index: number;
  colors: ColorPair;
}

interface Props extends Point {
  /** Height of the screen, in points. The balloon starts that far below its final position. */
  screenHeight: number;
  gradientColors: ColorPair;
  /** Coordinates of the guest’s last tap. The balloon pops if they are inside it. */
  pressedCoordinate: SharedValue<Point>;
  poppedBalloons: SharedValue<number>;
  index: number;
  onPop: (pop: Pop, isLast: boolean) => void;
}

const breathing = { duration: 1500, easing: Easing.inOut(Easing.quad) };
/**
 * Time for which the text "Pop all the balloons!" is visible before the balloons arrive, in
 * milliseconds.
 */
export const INVITATION = 2500;
/** Time after which a balloon pops automatically, in milliseconds. */
const LIFE = 20_000;

/**
 * Makes browsers move the balloon as an image. Without this style, they would draw the balloon
 * again in each frame.
 */
const paintedOnce = { willChange: 'transform' } as ViewStyle;

/**
 * Shows a balloon that rises and sways. It pops when the guest taps it, or automatically after
 * `LIFE` milliseconds.
 */
export function Balloon(props: Props) {
  const { x, y, screenHeight, gradientColors, pressedCoordinate, poppedBalloons, index, onPop } =
    props;
  const isStill = deviceInfo.isTestRunner;
  const isCalm = useReducedMotion();
  const breath = useSharedValue(isStill ? 1 : 0);
  const base = useSharedValue(isStill ? y : y + screenHeight);
  const scale = useSharedValue(1);
  const popped = useSharedValue(false);

  /**
   * Pops the balloon unless it has already popped. A tap and the timer both call this function, on
   * the UI thread.
   */
  const pop = (point: Point) => {
    'worklet';
    if (popped.get()) return;
    popped.set(true);
    const count = poppedBalloons.get() + 1;
    poppedBalloons.set(count);
    scale.set(withTiming(0, { duration: 30 }));
    scheduleOnRN(onPop, { ...point, index, colors: gradientColors }, count === BALLOON_AMOUNT);
  };

  const popByItself = useEffectEvent(() =>
    scheduleOnUI(() => {
      'worklet';
      pop({ x, y: base.get() });
    }),
  );

  const appear = useEffectEvent(() => {
    breath.set(withDelay(Math.random() * 1000, withRepeat(withTiming(1, breathing), -1, true)));
    // If the guest prefers reduced motion, the balloons don’t rise. They wait until the text in the
    // middle has disappeared, and then appear at their final positions.
    const pause = (isCalm ? INVITATION : 1000) + 200 * index;
    const rise = withTiming(y, { duration: 3000, reduceMotion: ReduceMotion.System });
    base.set(withDelay(pause, rise, ReduceMotion.Never));
  });
  useEffect(() => {
    if (isStill) return;
    appear();
    const timer = setTimeout(() => popByItself(), LIFE + 200 * index);
    return () => {
      clearTimeout(timer);
      cancelAnimation(breath);
      cancelAnimation(base);
    };
  }, [isStill, index, breath, base]);
  // Moves the balloon to its new position when the screen is rotated or unfolded. The old position
  // could be outside the screen.
  const place = useRef(y);
  useEffect(() => {
    if (place.current === y) return;
    place.current = y;
    base.set(withTiming(y, { duration: 500 }));
  }, [base, y]);

  useAnimatedReaction(
    () => pressedCoordinate.get(),
    (point, previous) => {
      if (!previous || (point.x === previous.x && point.y === previous.y)) return;
      const [right, down] = [point.x - x, point.y - base.get()];
      const isInside = right >= 0 && right <= BALLOON_WIDTH && down >= 0 && down <= BALLOON_HEIGHT;
      if (isInside) pop(point);
    },
  );

  const motion = useAnimatedStyle(() => {
    const sway = Math.sin(2 * Math.PI * breath.get());
    return {
      transform: [
        { translateX: x + sway },
        { translateY: base.get() + sway },
        { scale: scale.get() },
      ],
    };
  });

  return (
    <Animated.View
      testID="balloon"
      style={[
        { position: 'absolute', transformOrigin: [BALLOON_WIDTH / 2, BALLOON_HEIGHT / 2, 0] },
        paintedOnce,
        motion,
      ]}
    >
      <Drawing colors={gradientColors} />
    </Animated.View>
  );
}

/** A quarter of the length of the balloon’s string, in points. */
const CURVE = 30;
const [middle, foot] = [BALLOON_WIDTH / 2, BALLOON_HEIGHT];
const string =
  `M${middle},${foot}C${middle},${foot},${BALLOON_WIDTH - 20},${foot + CURVE},${middle},${foot + 2 * CURVE}` +
  `C${middle},${foot + 2 * CURVE},20,${foot + 3 * CURVE},${middle},${foot + 4 * CURVE}`;

/** Scale of the balloon’s drawing. Its paths use an area of 121 by 165 units. */
const fit = Math.min(BALLOON_WIDTH / 121, BALLOON_HEIGHT / 165);
const body =
  'M60.5,0C94,0,121,33,121,75C121,113,97,146,68,150L76,162Q77,165,73,165H48Q44,165,45,162L53,150C24,146,0,113,0,75C0,33,27,0,60.5,0Z';
const light = 'M31.8,22.3C14,40,8,68,20.3,93.8M24.3,103.3L29.8,111.3';
const shade = 'M95,136.5C85,146.5,64,154,47,146.5';

function Drawing({ colors: [inner, outer] }: { colors: ColorPair }) {
  const id = useId();
  const { colors } = useTheme();
  const line = { fill: 'none', strokeLinecap: 'round', strokeLinejoin: 'round' } as const;
  return (
    <Svg width={BALLOON_WIDTH} height={BALLOON_HEIGHT + 4 * CURVE + 2}>
      <Defs>
        <RadialGradient id={id} gradientUnits="userSpaceOnUse" cx={40} cy={50} r={50}>
          <Stop offset={0} stopColor={inner} />
          <Stop offset={1} stopColor={outer} />
        </RadialGradient>
      </Defs>
      <Path {...line} d={string} stroke={colors.dark} strokeWidth={3} />
      <G transform={`translate(${(BALLOON_WIDTH - 121 * fit) / 2} 0) scale(${fit})`}>
        <Path d={body} fill={`url(#${id})`} />
        <Path {...line} d={light} stroke="white" strokeWidth={6} />
        <Path {...line} d={shade} stroke="#0B222E" strokeWidth={3} />
      </G>
    </Svg>
  );
}
