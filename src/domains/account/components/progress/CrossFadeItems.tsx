import { Children, type ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Animated, { FadeOut, Keyframe } from 'react-native-reanimated';

const at = (opacity: number, translateY: number) => ({ opacity, transform: [{ translateY }] });
const rise = new Keyframe({ 0: at(0, 20), 50: at(0.5, 0), 100: at(1, 0) }).duration(1500);
const leave = new Keyframe({ 0: at(1, 0), 50: at(0.5, -20), 100: at(0, -20) }).duration(1500);

interface Props {
  children: ReactNode;
  /** The child that shows, counted from 1. */
  active: number;
  currentlyProcessingStep: number;
  style?: StyleProp<ViewStyle>;
}

/** A step that starts rises into view; one that is done floats away. */
export function CrossFadeItems({ children, active, currentlyProcessingStep, style }: Props) {
  const isRunning = active === currentlyProcessingStep;
  const item = Children.toArray(children)[active - 1];
  return (
    <View key={String(isRunning)} style={style}>
      {item && (
        <Animated.View
          key={active}
          entering={isRunning ? rise : undefined}
          exiting={isRunning ? FadeOut : leave}
        >
          {item}
        </Animated.View>
      )}
    </View>
  );
}
