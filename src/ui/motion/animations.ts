import { useCallback, useEffect } from 'react';
import {
  cancelAnimation,
  Easing,
  type EasingFunction,
  type EasingFunctionFactory,
  useSharedValue,
  type WithSpringConfig,
  type WithTimingConfig,
  withRepeat,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { deviceInfo } from '@/platform/deviceInfo';
import { useWhileSeen } from './useWhileSeen';

/** Easing function of all fade animations. */
export const ease = Easing.bezier(0.25, 0.1, 0.25, 1);
const inAndOut = Easing.inOut(Easing.ease);

interface Loop {
  duration: number;
  from?: number;
  to?: number;
  easing?: EasingFunction | EasingFunctionFactory;
  /** Plays every second run backwards, instead of jumping to the start after each run. */
  reverse?: boolean;
}

/**
 * Returns a value that runs from `from` to `to` in a loop while its screen is visible. `to` is 1 by
 * default and can't be 0.
 */
export function useLoop({ duration, from = 0, to, easing = inAndOut, reverse = false }: Loop) {
  const value = useSharedValue(from);
  const end = to || 1;

  const run = useCallback(() => {
    if (deviceInfo.isTestRunner) {
      value.set(end);
    } else {
      value.set(from);
      value.set(withRepeat(withTiming(end, { duration, easing }), -1, reverse));
    }
    return () => cancelAnimation(value);
  }, [value, duration, easing, reverse, from, end]);
  useWhileSeen(run);

  return value;
}

/**
 * Returns a value that is animated to `target`. `onDone` is also called when the animation is
 * interrupted.
 */
export function useTiming(target: number, config?: WithTimingConfig, onDone?: () => void) {
  const value = useSharedValue(0);

  useEffect(() => {
    if (deviceInfo.isTestRunner) return value.set(target);
    value.set(
      withTiming(target, config, () => {
        if (onDone) scheduleOnRN(onDone);
      }),
    );
    return () => cancelAnimation(value);
  }, [value, target, config, onDone]);

  return value;
}

/**
 * Returns a value that moves to `target` like a spring. `onDone` is also called when the animation
 * is interrupted.
 */
export function useSpring(target: number, config?: WithSpringConfig, onDone?: () => void) {
  const value = useSharedValue(0);

  useEffect(() => {
    if (deviceInfo.isTestRunner) return value.set(target);
    value.set(
      withSpring(target, config, () => {
        if (onDone) scheduleOnRN(onDone);
      }),
    );
    return () => cancelAnimation(value);
  }, [value, target, config, onDone]);

  return value;
}
