import { type ReactNode, type Ref, useImperativeHandle } from 'react';
import {
  type GestureResponderEvent,
  Platform,
  Pressable,
  type PressableProps,
  type Role,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import Animated, {
  type AnimatedProps,
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnUI } from 'react-native-worklets';
import { onKey } from './onKey';

const AnimatedPressable = Animated.createAnimatedComponent(Pressable);

export interface PressableHandle {
  /** Plays the animation of a press without calling `onPress`. */
  hint(): void;
}

type Base = Omit<PressableProps, 'children' | 'style' | 'hitSlop' | 'onPress'>;
type Transitions = Pick<AnimatedProps<object>, 'entering' | 'exiting' | 'layout'>;

export interface TovemaPressableProps extends Base, Transitions {
  ref?: Ref<PressableHandle>;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  onPress?: (event?: GestureResponderEvent) => void;
  /** Runs `onPress` on the UI thread. `onPress` must be a worklet then. */
  onPressIsWorklet?: boolean;
  activeOpacity?: number;
  /**
   * Width of the additional touch area on each side, in points. The whole area should measure at
   * least 44 by 44 points.
   */
  hitSlop?: number;
}

/** Renders an element that the guest can press. It becomes more transparent while it is pressed. */
export function TovemaPressable({
  ref,
  children,
  style,
  onPress,
  onPressIsWorklet = false,
  activeOpacity = 0.6,
  hitSlop = 0,
  onPressIn,
  onPressOut,
  ...rest
}: TovemaPressableProps) {
  const press = onPressIsWorklet && onPress ? () => scheduleOnUI(onPress) : onPress;
  // Key that presses the element in a browser. Browsers do this themselves only for real buttons.
  const key = rest.role && keys[rest.role];
  const pressed = useSharedValue(0);
  // Opacity while the element isn't pressed. On phones, the animated style replaces the opacity in
  // `style`, so it has to include this value.
  const atRest = Number(StyleSheet.flatten(style)?.opacity ?? 1);
  const feedback = useAnimatedStyle(() => ({
    opacity: atRest * (1 - pressed.get() * (1 - activeOpacity)),
  }));

  useImperativeHandle(
    ref,
    () => ({
      hint: () =>
        pressed.set(withSequence(withTiming(1, { duration: 120 }), withTiming(0, release))),
    }),
    [pressed],
  );

  return (
    <AnimatedPressable
      role="button"
      hitSlop={hitSlop}
      {...rest}
      {...(key && press && !rest.disabled && onKey(key, press))}
      onPress={press}
      onPressIn={event => {
        pressed.set(withTiming(1, { duration: 60 }));
        onPressIn?.(event);
      }}
      onPressOut={event => {
        pressed.set(withTiming(0, release));
        onPressOut?.(event);
      }}
      style={[style, feedback]}
    >
      {/* Browsers ignore `hitSlop`, so a larger child extends the touch area. */}
      {Platform.OS === 'web' && hitSlop > 0 && (
        <View style={{ position: 'absolute', inset: -hitSlop }} />
      )}
      {children}
    </AnimatedPressable>
  );
}

const release = { duration: 220 };
const keys: Partial<Record<Role, ' ' | 'Enter'>> = { checkbox: ' ', radio: ' ', link: 'Enter' };
