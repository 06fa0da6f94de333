import { type ReactNode, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Animated, { FadeIn, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { Path, Svg } from 'react-native-svg';
import { useScreenSize } from '@/ui/screen/useScreenSize';
import { birthdayColors } from '../rules/birthdayColors';
import { type Garland, hangFlags } from '../rules/bunting';

/** Delay before the first flag appears, in milliseconds. */
const BUNTING_DELAY_MS = 1400;
const BETWEEN_FLAGS = 50;

export function Bunting(garland: Garland) {
  const { width, height } = garland;
  const [{ line, flags }] = useState(() => hangFlags(garland));
  const [delay] = useState(() => BUNTING_DELAY_MS + Math.floor(400 * Math.random()));
  return (
    <View testID="bunting" style={{ height, marginBottom: 10 }}>
      <Animated.View entering={FadeIn.delay(delay)}>
        <Svg width={width} height={height}>
          <Path d={line} fill="none" stroke="#DDD" />
        </Svg>
      </Animated.View>
      {flags.map(({ color, corners }, index) => {
        const left = Math.min(...corners.map(({ x }) => x)) - 1;
        const top = Math.min(...corners.map(({ y }) => y)) - 1;
        const outline = corners.map(({ x, y }) => `${x - left},${y - top}`).join('L');
        return (
          // Each flag has its own view, so that it can fade in separately without being rendered
          // again.
          <Animated.View
            key={index}
            entering={FadeIn.delay(delay + BETWEEN_FLAGS * index)}
            style={{ position: 'absolute', left, top }}
          >
            <Svg width={32} height={32}>
              <Path d={`M${outline}Z`} fill={color} stroke={color} strokeLinejoin="round" />
            </Svg>
          </Animated.View>
        );
      })}
    </View>
  );
}

interface ContainerProps {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** Scroll position of the screen that contains the garland. */
  scrollOffset?: SharedValue<number>;
  moveFactor?: number;
}

/**
 * Shows a garland in front of a screen's content. With a `moveFactor` of 0, the garland scrolls as
 * fast as the content. With a `moveFactor` of 1, it scrolls half as fast.
 */
export function BuntingContainer({
  children,
  style,
  scrollOffset,
  moveFactor = 1,
}: ContainerProps) {
  const { width, height } = useScreenSize();
  const motion = useAnimatedStyle(() => {
    const offset = scrollOffset?.get() ?? 0;
    return { transform: [{ translateY: (offset > 0 ? offset / 2 : offset) * moveFactor }] };
  });
  return (
    <Animated.View
      style={[
        { position: 'absolute', top: 0, left: 0, width, height, pointerEvents: 'none' },
        style,
        motion,
      ]}
    >
      {children}
    </Animated.View>
  );
}

/** Shows two garlands at the top of a screen. */
export function BirthdayBunting({ scrollOffset }: { scrollOffset: SharedValue<number> }) {
  const { width, height } = useScreenSize();
  return [0.5, 0.2].map((moveFactor, index) => (
    <BuntingContainer
      key={`${width} ${moveFactor}`}
      scrollOffset={scrollOffset}
      moveFactor={moveFactor}
      style={{ zIndex: 900 }}
    >
      <Bunting width={width} height={height / 5} right={index === 0} colors={birthdayColors} />
    </BuntingContainer>
  ));
}
