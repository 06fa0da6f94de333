import { useEffect } from 'react';
import { View } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedProps,
  useSharedValue,
  withSpring,
} from 'react-native-reanimated';
import { G, Path, Svg } from 'react-native-svg';
import { useScreenSize } from '../screen/useScreenSize';
import { useSelectedAppearanceMode } from '../theme/appearance';
import { useFestivities } from '../theme/festivities';
import { useTheme } from '../theme/ThemeProvider';
import { BODY_HEIGHT, bulge, CORNER, generate, generateLine } from './curve';
import { snowy } from './snow';

const AnimatedPath = Animated.createAnimatedComponent(Path);

/**
 * Height of the drawing above the bar's top edge, and height of the whole drawing, in points. The
 * drawing covers only the upper part of the bar, because the rest is a plain background.
 */
const ABOVE = 77;
const HEIGHT = 100;

const spring = { mass: 1, damping: 15, stiffness: 200, overshootClamping: true };

const place = { position: 'absolute', left: 0, top: -ABOVE, pointerEvents: 'none' } as const;

interface Props {
  /** Curves the bar's top edge around the button of the digital key. */
  active: boolean;
  backgroundColor: string;
}

/**
 * Draws the background of the tab bar. On a landscape screen, `StickySideBar` rotates this drawing.
 */
export function CurvedBottomBar({ active, backgroundColor }: Props) {
  const { colors } = useTheme();
  const { christmas } = useFestivities();
  const screen = useScreenSize();
  const width = screen.isLandscape ? screen.height : screen.width;
  const progress = useSharedValue(active ? 1 : 0);

  useEffect(() => {
    const target = active ? 1 : 0;
    if (progress.get() !== target) progress.set(withSpring(target, spring));
  }, [active, progress]);

  const body = useAnimatedProps(() => {
    const top = bulge(progress.get());
    return { d: generate(width, BODY_HEIGHT, CORNER, top.height, top.width, top.progress) };
  });

  return (
    <View aria-hidden style={{ ...place, width, height: HEIGHT }}>
      {/* Clips the shadow, so that it is only visible above the bar. */}
      <View style={{ width, height: ABOVE + CORNER, overflow: 'hidden' }}>
        <View
          style={{
            marginTop: ABOVE,
            height: BODY_HEIGHT,
            borderRadius: CORNER,
            boxShadow: `0px -2px 30px ${colors.shade}`,
          }}
        />
      </View>
      <Svg
        width={width}
        height={HEIGHT}
        viewBox={`0 ${-ABOVE} ${width} ${HEIGHT}`}
        style={{ position: 'absolute' }}
      >
        <AnimatedPath animatedProps={body} fill={backgroundColor} />
        {christmas && <Snow width={width} progress={progress} />}
      </Svg>
    </View>
  );
}

const FROST = 'rgba(219, 239, 255, 0.8)';

interface Layer {
  color: string;
  /** Width of the layer's outline, in points. */
  stroke?: number;
  up: number;
  roughness: [corner: number, segment: number, deviation: number];
}

function Snow({ width, progress }: { width: number; progress: SharedValue<number> }) {
  const isDark = useSelectedAppearanceMode() === 'dark';
  const layers: Layer[] = [
    { color: isDark ? 'rgba(158, 189, 206, 0.7)' : FROST, up: 3, roughness: [5, 13, 6] },
    { color: 'white', stroke: isDark ? 5 : 8, up: 4, roughness: [4, 23, 3] },
    { color: FROST, stroke: 5, up: 0, roughness: [3, 9, 3] },
  ];
  return layers.map((layer, index) => (
    <SnowLayer key={index} width={width} progress={progress} {...layer} />
  ));
}

interface LayerProps extends Layer {
  width: number;
  progress: SharedValue<number>;
}

function SnowLayer({ width, progress, color, stroke = 0, up, roughness }: LayerProps) {
  const [corner, segment, deviation] = roughness;
  const line = useAnimatedProps(() => {
    const top = bulge(progress.get());
    const band = generateLine(width, CORNER, top.height, top.width, top.progress);
    return { d: snowy(band, corner, segment, deviation) };
  });
  return (
    <G transform={`translate(0 ${-up})`}>
      <AnimatedPath
        animatedProps={line}
        fill={color}
        stroke={color}
        strokeWidth={stroke}
        strokeLinejoin="round"
      />
    </G>
  );
}
