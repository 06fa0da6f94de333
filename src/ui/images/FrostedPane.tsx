import { use } from 'react';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useTheme } from '../theme/ThemeProvider';
import { HostPicture, Picture } from './Picture';

const BLUR = 4;

/** How strong the pane is at a scroll offset, in parts of what it is at rest. */
function frost(offset: number) {
  'worklet';
  const [blur, tint] =
    offset < 0 ? [1 + offset / 16, 1 + offset / 10] : [1 - offset / 80, 1 - offset / 50];
  return { blur: Math.max(0, blur), tint: Math.max(0, tint) };
}

interface Props {
  /** Its place in the picture that it lies on. */
  x: number;
  y: number;
  width: number;
  height: number;
  borderRadius: number;
  /** Opacity of the shade on it. */
  tint?: number;
  /** How far the picture has been scrolled away: the pane stays and clears up. */
  scrollOffset?: SharedValue<number>;
}

/** Behind words on a picture: there it shows blurred and shaded. Goes in as the picture's `badge`. */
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
