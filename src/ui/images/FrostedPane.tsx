import { use } from 'react';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useTheme } from '../theme/ThemeProvider';
import { HostPicture, Picture } from './Picture';

const BLUR = 4;

/**
 * Returns the strength of the blur and of the dark tint, from 0 to 1. Both are strongest at scroll
 * offset 0.
 */
function frost(offset: number) {
  'worklet';
  const [blur, tint] =
    offset < 0 ? [1 + offset / 16, 1 + offset / 10] : [1 - offset / 80, 1 - offset / 50];
  return { blur: Math.max(0, blur), tint: Math.max(0, tint) };
}

interface Props {
  /** Position of the pane on the image, in points. */
  x: number;
  y: number;
  width: number;
  height: number;
  borderRadius: number;
  /** Opacity of the dark layer, from 0 to 1. */
  tint?: number;
  /**
   * Vertical scroll position of the screen. While the guest scrolls, the pane stays at the same
   * position on the screen, and its blur and dark layer gradually disappear.
   */
  scrollOffset?: SharedValue<number>;
}

/**
 * Blurs and darkens a part of an image, so that text on this part is legible. Pass the pane to the
 * image as `badge`.
 */
export function FrostedPane({ x, y, width, height, borderRadius, tint = 1, scrollOffset }: Props) {
  const { colors } = useTheme();
  const host = use(HostPicture);

  const pane = useAnimatedStyle(() => ({
    transform: [{ translateY: Math.max(0, (scrollOffset?.get() ?? 0) / 2) }],
  }));
  const picture = useAnimatedStyle(() => ({
    opacity: frost(scrollOffset?.get() ?? 0).blur,
    transform: [{ translateY: -Math.max(0, (scrollOffset?.get() ?? 0) / 2) }],
  }));
  const shade = useAnimatedStyle(() => ({
    opacity: tint * frost(scrollOffset?.get() ?? 0).tint,
  }));

  const box = { position: 'absolute', left: x, top: y, width, height } as const;
  return (
    <Animated.View style={[box, { borderRadius, overflow: 'hidden' }, pane]}>
      {host && (
        <Animated.View style={[{ position: 'absolute', left: -x, top: -y }, picture]}>
          <Picture {...host} blur={BLUR} />
        </Animated.View>
      )}
      <Animated.View
        style={[{ position: 'absolute', inset: 0, backgroundColor: colors.shade }, shade]}
      />
    </Animated.View>
  );
}
