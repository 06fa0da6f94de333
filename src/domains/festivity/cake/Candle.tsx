/*
 * Draws one candle that drops onto the cake, burns with a flickering flame, and fades away in
 * smoke once the flame is out. Two shared values drive its movement: `fall` runs from 0 to 1 on
 * arrival, and `outro` does so after `burning` changes from true to false. The helpers of
 * candleMotion turn both into height, lean and opacity. The flame also has a frame loop, which
 * feeds two random walks and the breath into `drawFlame`. Random choices are kept in state, so
 * that a new render does not change the candle.
 */
import { useEffect, useId, useState } from 'react';
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedProps,
  useAnimatedReaction,
  useAnimatedStyle,
  useFrameCallback,
  useReducedMotion,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { Circle, ClipPath, Defs, G, Path, RadialGradient, Rect, Stop, Svg } from 'react-native-svg';
import { scheduleOnRN } from 'react-native-worklets';
import { randomFloatBetween } from '@/core/random';
import {
  CANDLE_FALL_DELAY,
  getBodyOpacity,
  getHeight,
  getLean,
  getSway,
  pieceLength,
  straying,
  type WalkerRange,
  walk,
} from './candleMotion';
import { drawFlame } from './flameOutline';
import { SmokeTrail } from './SmokeTrail';

const AnimatedPath = Animated.createAnimatedComponent(Path);

const flameColors = ['#FFCC01', '#FF9800'];
const stripeColors = ['#FF9800', '#FFCC01', '#AEE0FF', '#6EBB20'];
const OUTLINE = '#0B222E';
const pick = (colors: string[]) => colors[Math.floor(randomFloatBetween(0, colors.length))];

/**
 * `angle` is in radians and is half of the resting lean, because `getLean` returns twice this
 * angle for a landed candle. `wick` holds the height, bend and shift from which Flame builds the
 * wick's path, in that order.
 */
const createLook = () => ({
  angle: randomFloatBetween(-0.1, 0.1),
  flame: pick(flameColors),
  stripes: pick(stripeColors),
  fallDuration: randomFloatBetween(490, 910),
  wick: [
    randomFloatBetween(16, 18),
    randomFloatBetween(8, 16),
    randomFloatBetween(-6, -2),
  ] as const,
});

const WIDTH = 17;
const HEIGHT = 66;
/** Space around the candle for the flame and its light, in points. */
const AIR = { side: 26, top: 62 };
/**
 * This frame is 69 by 132 points, and `viewBox` has the same size and starts at (-26, -62). One
 * unit of the drawing is therefore one point, and (0, 0) is the top left corner of the candle's
 * own view.
 */
const box = {
  position: 'absolute',
  left: -AIR.side,
  top: -AIR.top,
  width: WIDTH + 2 * AIR.side,
  height: HEIGHT + AIR.top + 4,
} as const;
const viewBox = `${-AIR.side} ${-AIR.top} ${box.width} ${box.height}`;

interface Props {
  /** Position of the candle on the cake, relative to the parent view, in points. */
  x: number;
  y: number;
  index: number;
  cakeY: number;
  cakeWidth: number;
  blowIntensity: SharedValue<number>;
  blowProgress: SharedValue<number>;
  burning: SharedValue<boolean>;
}

export function Candle({ x, y, index, cakeY, cakeWidth, burning, ...blowing }: Props) {
  const [look] = useState(createLook);
  const [isSmoking, setSmoking] = useState(false);
  const fall = useSharedValue(0);
  const outro = useSharedValue(0);
  const isLeft = x < cakeWidth / 2;

  useEffect(() => {
    const drop = { duration: look.fallDuration, easing: Easing.in(Easing.cubic) };
    // The candles land one after another: the candle with index 3 starts after 2000 + 300 = 2300
    // ms.
    fall.set(withDelay(CANDLE_FALL_DELAY + 100 * index, withTiming(1, drop)));
  }, [fall, index, look]);
  useAnimatedReaction(
    () => burning.get(),
    (isBurning, before) => {
      // Continues only when `burning` changes from true to false. `before` is null in the first
      // run, so a candle that mounts unlit does not play its outro.
      if (isBurning || !before) return;
      // The flame fades within 100 ms, so the candle starts to move when the flame is almost gone.
      outro.set(withDelay(90, withTiming(1, { duration: 1400 })));
      // The reaction runs on the UI thread, but React state must be set on the RN thread.
      scheduleOnRN(setSmoking, true);
    },
  );

  const place = useAnimatedStyle(() => ({
    transform: [
      { translateX: x },
      { translateY: getHeight({ fall: fall.get(), outro: outro.get() }, y, cakeY) },
    ],
  }));
  const lean = useAnimatedStyle(() => ({
    transform: [
      { rotate: `${getLean({ fall: fall.get(), outro: outro.get() }, look.angle, isLeft)}rad` },
    ],
  }));
  // Fades only the candle's body. The flame has its own opacity, and the smoke is outside both
  // this view and the leaning view, so it stays visible and upright while the body disappears.
  const body = useAnimatedStyle(() => ({ opacity: getBodyOpacity(outro.get()) }));

  return (
    <Animated.View style={[{ position: 'absolute', width: WIDTH, height: HEIGHT }, place]}>
      <Animated.View
        style={[{ width: WIDTH, height: HEIGHT, transformOrigin: [9, HEIGHT, 0] }, lean]}
      >
        <Animated.View style={[box, body]}>
          <Body stripes={look.stripes} />
        </Animated.View>
        <Flame {...blowing} burning={burning} look={look} fall={fall} />
      </Animated.View>
      {isSmoking && <SmokeTrail startX={8} startY={-4} />}
    </Animated.View>
  );
}

const body = { x: 0.7, y: 1.1, width: 14, height: 62.9, rx: 2 };

/**
 * The stripes and the shading are clipped to the rounded body and turn with it. The foot of the
 * wick and the line at the right edge are drawn outside that group, and keep their own position.
 */
function Body({ stripes }: { stripes?: string }) {
  const id = useId();
  return (
    <Svg width={box.width} height={box.height} viewBox={viewBox}>
      <Defs>
        <ClipPath id={id}>
          <Rect {...body} />
        </ClipPath>
      </Defs>
      <G transform="rotate(-2.3)">
        <Rect {...body} fill="#FFFFFF" />
        <G clipPath={`url(#${id})`}>
          <Path
            d="M0 0H16V8.7L0 16.2ZM0 23.8L16 16.3V26.4L0 33.9ZM0 41.5L16 34V43L0 50.5ZM0 58.1L16 50.6V66H0Z"
            fill={stripes}
          />
          <Rect x={10.5} width={5} height={66} fill={OUTLINE} opacity={0.12} />
          <Rect x={2.8} width={2} height={66} fill="#FFFFFF" opacity={0.55} />
        </G>
      </G>
      <G stroke={OUTLINE} strokeWidth={3} strokeLinecap="round" strokeLinejoin="round">
        <Path d="M7.8 1.5L7.5 -2.2" />
        <Path d="M16 41.6L17 63" strokeWidth={1.6} opacity={0.5} />
      </G>
    </Svg>
  );
}

/**
 * The start and the target are both random, so that the flames of several candles do not flicker
 * in step.
 */
const drawn = ([min, max]: WalkerRange) => ({
  value: randomFloatBetween(min, max),
  target: randomFloatBetween(min, max),
});

interface FlameProps extends Pick<Props, 'blowIntensity' | 'blowProgress' | 'burning'> {
  look: ReturnType<typeof createLook>;
  fall: SharedValue<number>;
}

function Flame({ blowIntensity, blowProgress, burning, look, fall }: FlameProps) {
  const id = useId();
  // Drawn once, so that the two walks and the first outline start from the same values.
  const [first] = useState(() => ({ length: drawn(pieceLength), stray: drawn(straying) }));
  const length = useSharedValue(first.length);
  const stray = useSharedValue(first.stray);
  const outline = useSharedValue(drawFlame(first.length.value, first.stray.value, 0));

  // Advances both walks and redraws the outline in each frame, on the UI thread and without a
  // React render. With reduced motion the callback does not start, and the flame keeps its first
  // outline.
  useFrameCallback(({ timestamp }) => {
    // Saves the work of drawing while the candle still waits for its fall, and after the flame is
    // out.
    if (!burning.get() || fall.get() === 0) return;
    const blow = blowIntensity.get();
    length.set(walk(length.get(), pieceLength, blow));
    stray.set(walk(stray.get(), straying, blow));
    const sway = getSway(timestamp, blow, blowProgress.get());
    // A breath makes the outline more ragged: at full strength, the deviation is 1 + 2 = 3 times
    // as large.
    outline.set(drawFlame(length.get().value, stray.get().value * (1 + 2 * blow), sway));
  }, !useReducedMotion());
  const shape = useAnimatedProps(() => ({ d: outline.get() }));
  const light = useAnimatedStyle(() => ({
    opacity: withTiming(burning.get() ? 1 : 0, { duration: 100 }),
  }));

  // The wick ends at (7.6, 34) in a group that is moved up by 36, so it meets the foot in Body at
  // about y = -2. The group also turns back by `look.angle`: with an angle of 0.05, the landed
  // candle leans by 0.1 radians, and its flame by only 0.05.
  const [height, bend, shift] = look.wick;
  return (
    <Animated.View style={[box, light]}>
      <Svg width={box.width} height={box.height} viewBox={viewBox}>
        <Defs>
          <RadialGradient id={`${id}light`}>
            <Stop offset={0} stopColor={look.flame} stopOpacity={0.5} />
            <Stop offset={1} stopColor={look.flame} stopOpacity={0} />
          </RadialGradient>
          <RadialGradient id={`${id}flame`} cx="50%" cy="74%" r="55%">
            <Stop offset={0} stopColor="#FFF7CF" />
            <Stop offset={0.75} stopColor={look.flame} />
          </RadialGradient>
        </Defs>
        <Circle cx={7.5} cy={-18} r={32} fill={`url(#${id}light)`} />
        <G transform={`translate(0 -36) rotate(${(-look.angle * 180) / Math.PI} 0 36)`}>
          <AnimatedPath fill={`url(#${id}flame)`} animatedProps={shape} />
          <Path
            d={`M${12.3 + shift} ${height + 3}C${bend + shift} 22 ${11.6 + shift} 25 7.6 34`}
            fill="none"
            stroke="#000000"
            strokeWidth={2}
            strokeLinecap="round"
          />
        </G>
      </Svg>
    </Animated.View>
  );
}
