import { type ReactNode, use, useState } from 'react';
import { type LayoutChangeEvent, View, type ViewStyle } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { CustomIcon, type IconName } from '../icons/CustomIcon';
import { useScreenSize } from '../screen/useScreenSize';
import { Text } from '../text/Text';
import { useSelectedAppearanceMode } from '../theme/appearance';
import { type Space, spaceDefaults } from '../theme/scales';
import { useTheme } from '../theme/ThemeProvider';
import { HostPicture, Picture } from './Picture';

export const BADGE_HEIGHT = 26;
const BLUR = 4;

interface Options {
  text?: string;
  /** Alone it stands at the right. */
  icon?: IconName;
  borderRadius?: number;
  /** From the host's edges, and inside the badge. */
  space?: Space;
  /** From the left to the right edge. */
  fullWidth?: boolean;
  /** Top edge within the host; without one the badge stands at the bottom, without a backdrop. */
  y?: number;
  /** The host's width. */
  containerSize?: number;
  /** How far the host has been scrolled away: the backdrop stays and clears up. */
  scrollOffset?: SharedValue<number>;
}

/**
 * A small label over a picture, in two parts: the words, laid over the host, and a frosted
 * backdrop, which the host draws into its picture.
 */
export function useBadge({
  text,
  icon,
  borderRadius = BADGE_HEIGHT / 2,
  space = 'm',
  fullWidth = false,
  y = 0,
  containerSize = 200,
  scrollOffset,
}: Options): { reactBadge: ReactNode; skiaBadge: ReactNode } {
  const { width: screenWidth } = useScreenSize();
  const [measured, setMeasured] = useState(0);
  const inset = spaceDefaults[space];
  const widest = screenWidth - 2 * inset;
  const width = Math.min(widest, measured);
  const isAtRight = !text;

  const place: ViewStyle = {
    left: isAtRight ? undefined : inset,
    right: isAtRight || fullWidth || measured >= widest ? inset : undefined,
    top: y || undefined,
    bottom: y ? undefined : inset,
  };
  const measure = ({ nativeEvent }: LayoutChangeEvent) =>
    setMeasured(known => known || nativeEvent.layout.width);

  return {
    reactBadge: (
      <ReactBadge text={text} icon={icon} inset={inset} style={place} onLayout={measure} />
    ),
    skiaBadge: y !== 0 && width > 0 && (
      <SkiaBadge
        x={isAtRight ? containerSize - width - inset + 1 : inset}
        y={y}
        width={width}
        borderRadius={borderRadius}
        scrollOffset={scrollOffset}
      />
    ),
  };
}

/** The picture behind may be as light as the words. */
const legible = { textShadowColor: 'rgba(0, 0, 0, 0.5)', textShadowRadius: 6 };

interface ReactBadgeProps {
  text?: string;
  icon?: IconName;
  inset: number;
  style: ViewStyle;
  onLayout: (event: LayoutChangeEvent) => void;
}

function ReactBadge({ text, icon, inset, style, onLayout }: ReactBadgeProps) {
  const color = useSelectedAppearanceMode() === 'dark' ? 'black' : 'white';
  return (
    <View
      onLayout={onLayout}
      style={[
        {
          position: 'absolute',
          flexDirection: 'row',
          alignItems: 'center',
          justifyContent: 'center',
          gap: spaceDefaults.s,
          height: BADGE_HEIGHT,
        },
        text ? { paddingHorizontal: inset } : { width: BADGE_HEIGHT },
        style,
      ]}
    >
      {icon && <CustomIcon name={icon} size="s" color={color} style={legible} />}
      {text && (
        <Text bold size="s" color={color} numberOfLines={1} style={[legible, { flexShrink: 1 }]}>
          {text}
        </Text>
      )}
    </View>
  );
}

/** How strong the backdrop is at a scroll offset, from 0 to 1. */
export function frost(offset: number) {
  'worklet';
  const [blur, tint] =
    offset < 0 ? [BLUR + offset / 4, 0.5 + offset / 20] : [BLUR - offset / 20, 0.5 - offset / 100];
  return { blur: Math.max(0, blur / BLUR), tint: Math.max(0, tint) };
}

interface SkiaBadgeProps {
  x: number;
  y: number;
  width: number;
  borderRadius: number;
  scrollOffset?: SharedValue<number>;
}

/** A pane through which the host's picture shows blurred. */
function SkiaBadge({ x, y, width, borderRadius, scrollOffset }: SkiaBadgeProps) {
  const { colors } = useTheme();
  const host = use(HostPicture);

  const pane = useAnimatedStyle(() => ({
    transform: [{ translateY: Math.max(0, (scrollOffset?.get() ?? 0) / 2) }],
  }));
  const picture = useAnimatedStyle(() => ({
    opacity: frost(scrollOffset?.get() ?? 0).blur,
    transform: [{ translateY: -Math.max(0, (scrollOffset?.get() ?? 0) / 2) }],
  }));
  const tint = useAnimatedStyle(() => ({ opacity: frost(scrollOffset?.get() ?? 0).tint }));

  const box = { position: 'absolute', left: x, top: y, width, height: BADGE_HEIGHT } as const;
  return (
    <Animated.View style={[box, { borderRadius, overflow: 'hidden' }, pane]}>
      {host && (
        <Animated.View style={[{ position: 'absolute', left: -x, top: -y }, picture]}>
          <Picture {...host} blur={BLUR} />
        </Animated.View>
      )}
      <Animated.View
        style={[{ position: 'absolute', inset: 0, backgroundColor: colors.shade }, tint]}
      />
    </Animated.View>
  );
}
