import { useEffect, useId } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  FadeIn,
  FadeOut,
  useAnimatedStyle,
  useFrameCallback,
  useReducedMotion,
  useSharedValue,
  ZoomIn,
  ZoomOut,
} from 'react-native-reanimated';
import { Defs, Path, RadialGradient, Rect, Stop, Svg } from 'react-native-svg';
import { lightenDarkenColor } from '@/core/colors';
import { randomFloatBetween } from '@/core/random';
import { deviceInfo } from '@/platform/deviceInfo';
import { useTiming } from '@/ui/motion/animations';
import { useScreenSize } from '@/ui/screen/useScreenSize';
import { useSelectedAppearanceMode } from '@/ui/theme/appearance';
import { gradient } from '@/ui/theme/gradient';
import { useBrand, useTheme } from '@/ui/theme/ThemeProvider';
import { getNewDestination, hasArrived, type Point } from './firefly';
import { KEY_BOX, KEY_PATH } from './keyPath';
import { useKeyStatus } from './status';

const KEY_TAB_BORDER_SIZE = 6;
/** Space around the button for its glow, in points. */
const BLUR_HORIZONTAL_SLACK = 12;
const BLUR_VERTICAL_SLACK = 20;
const LEFT = KEY_TAB_BORDER_SIZE + BLUR_HORIZONTAL_SLACK;
const TOP = KEY_TAB_BORDER_SIZE + BLUR_VERTICAL_SLACK;

/**
 * Colours of the light that moves across the button. The first colour is in the middle of the
 * light, and the last one at its edge.
 */
const readyColors = [
  'gradientSuccess1',
  'gradientPrimary1_1',
  'gradientPrimary1_2',
  'gradientPrimary2',
  'gradientPrimary2_1',
  'gradientPrimary2_2',
] as const;
const grayColors = [
  'gradientGray1',
  'gradientGray1_1',
  'gradientGray1_2',
  'gradientGray2',
  'gradientGray2_1',
  'gradientGray2_2',
] as const;

const easing = Easing.bezier(0.25, 0.1, 0.25, 1);
const arrive = ZoomIn.delay(200).duration(750);
const leave = ZoomOut.delay(200).duration(750);

interface Props {
  focused: boolean;
  /**
   * False in the tab bar in portrait, where the button floats above the middle of the bar. True
   * everywhere else.
   */
  inline?: boolean;
  size?: number;
}

/**
 * Shows the round button of the Key tab. It is coloured while the key can open doors, and grey at
 * other times. A light moves across the button while the tab is selected.
 */
export function KeyTab({ focused, inline = false, size = 60 }: Props) {
  const { colors, space } = useTheme();
  const { ORX, brandSelect } = useBrand();
  const { isLandscape } = useScreenSize();
  const isDark = useSelectedAppearanceMode() === 'dark';
  const { keyReady } = useKeyStatus();
  const firefly = useFirefly({ isFlying: focused, inline, size });

  const switchesAtOnce = Platform.OS === 'android';
  const isReady = keyReady || (inline && !switchesAtOnce);
  const progress = useTiming(isReady ? 1 : 0, switchesAtOnce ? AT_ONCE : undefined);
  const readyStyle = useAnimatedStyle(() => ({ opacity: progress.get() }));

  const ready = readyColors.map(name => {
    const color = colors[ORX ? 'gradientSuccess1' : name];
    return isDark ? lightenDarkenColor(color, -20) : color;
  });
  const gray = grayColors.map(name => colors[name]);
  const glow = (isReady ? ready : gray)[2];
  const dot = brandSelect({
    TVK: [colors.gradientPrimary1, colors.gradientPrimary2, colors.gradientPrimary3],
    ORX: [colors.gradientSuccess1, colors.gradientSuccess2, colors.gradientSuccess3],
  });

  const disc = (
    <Animated.View
      entering={arrive}
      exiting={leave}
      style={[
        { width: size + 2 * LEFT, height: size + 2 * TOP, pointerEvents: 'none' },
        !inline && { position: 'absolute', left: -size + 12, top: -62 },
        isLandscape && { right: -16 },
      ]}
    >
      <View
        style={{
          position: 'absolute',
          left: LEFT,
          top: TOP,
          width: size,
          height: size,
          borderRadius: size / 2,
          boxShadow: `0px ${inline ? 16 : 10}px 16px ${-0.1 * size}px ${glow}80`,
        }}
      >
        <View style={[StyleSheet.absoluteFill, { borderRadius: size / 2, overflow: 'hidden' }]}>
          <Firefly style={firefly} size={size} colors={gray} />
          <Animated.View style={[StyleSheet.absoluteFill, readyStyle]}>
            <Firefly style={firefly} size={size} colors={ready} />
          </Animated.View>
        </View>
        <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center' }}>
          <Svg width={size / 2 - 3} height={size / 2 - 3} viewBox={KEY_BOX}>
            <Path d={KEY_PATH} fill="white" />
          </Svg>
        </View>
      </View>
    </Animated.View>
  );
  if (inline) return disc;
  return (
    <View style={{ width: 0, height: 0 }}>
      {disc}
      {focused && (
        <Animated.View
          entering={FadeIn.duration(200).easing(easing)}
          exiting={FadeOut.duration(120).easing(easing)}
          style={[
            { position: 'absolute', left: -3, top: size / 2 + space.s - 6 },
            { width: 6, height: 6, borderRadius: 3 },
            gradient(150, ...dot),
          ]}
        />
      )}
    </View>
  );
}

const AT_ONCE = { duration: 0 };

/**
 * Moves a spot of light across the key button while `isFlying` is true. Returns the position of the
 * spot as an animated style, measured from the button's top left corner.
 */
function useFirefly({
  isFlying,
  inline,
  size,
}: {
  isFlying: boolean;
  inline: boolean;
  size: number;
}) {
  const center: Point = { x: size / 2, y: size / 2 };
  const at = useSharedValue(center);
  const left = useSharedValue(center);
  const to = useSharedValue(center);
  const speed = inline ? { max: 0.55, min: 0.25 } : { max: 0.35, min: 0.2 };

  const frames = useFrameCallback(() => {
    if (hasArrived(at.get(), to.get())) {
      left.set(to.get());
      to.set({ x: randomFloatBetween(0, size), y: randomFloatBetween(0, size) });
    }
    at.set(getNewDestination(at.get(), to.get(), left.get(), speed));
  }, false);
  const isCalm = useReducedMotion();
  useEffect(() => {
    frames.setActive(isFlying && !isCalm && !deviceInfo.isTestRunner);
  }, [frames, isFlying, isCalm]);

  return useAnimatedStyle(() => ({
    transform: [{ translateX: at.get().x }, { translateY: at.get().y }],
  }));
}

interface FireflyProps {
  style: ReturnType<typeof useFirefly>;
  size: number;
  colors: string[];
}

/**
 * Renders the light that moves across the button. The background has the last colour of `colors`.
 */
function Firefly({ style, size, colors }: FireflyProps) {
  const id = useId();
  const radius = 1.75 * (size / 2);
  return (
    <View style={[StyleSheet.absoluteFill, { backgroundColor: colors.at(-1) }]}>
      <Animated.View style={[{ position: 'absolute', left: -radius, top: -radius }, style]}>
        <Svg width={2 * radius} height={2 * radius}>
          <Defs>
            <RadialGradient id={id} cx="50%" cy="50%" r="50%">
              {colors.map((color, index) => (
                <Stop key={index} offset={index / (colors.length - 1)} stopColor={color} />
              ))}
            </RadialGradient>
          </Defs>
          <Rect width={2 * radius} height={2 * radius} fill={`url(#${id})`} />
        </Svg>
      </Animated.View>
    </View>
  );
}
