import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeOut, Keyframe } from 'react-native-reanimated';

const at = (opacity: number, translateY: number) => ({ opacity, transform: [{ translateY }] });
const rise = new Keyframe({ 0: at(0, 20), 50: at(0.5, 0), 100: at(1, 0) }).duration(1500);
const leave = new Keyframe({ 0: at(1, 0), 50: at(0.5, -20), 100: at(0, -20) }).duration(1500);

interface Props {
  children: ReactNode;
  /** Number of the visible child. The first one is 1. */
  active: number;
  currentlyProcessingStep: number;
}

/**
 * Shows the child with the number `active`. Its step is running while `currentlyProcessingStep` has
 * the same number. A running step fades in from below, and a completed step fades out upwards.
 */
export function CrossFadeItems({ children, active, currentlyProcessingStep }: Props) {
  const isRunning = active === currentlyProcessingStep;
  const item = Children.toArray(children)[active - 1];
  return (
    <View style={StyleSheet.absoluteFill}>
      {item && (
        <Animated.View
          key={`${active} ${isRunning}`}
          entering={isRunning ? rise : undefined}
          exiting={isRunning ? FadeOut : leave}
          style={[StyleSheet.absoluteFill, { alignItems: 'center', justifyContent: 'center' }]}
        >
          {item}
        </Animated.View>
      )}
    </View>
  );
}
