import { useEffect, useRef, useState } from 'react';
import { type SharedValue, useAnimatedReaction, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import type { View } from '@/platform/map';

/** Minimum time between two updates of the visible region, in milliseconds. */
const INTERVAL = 500;
/** Time without a movement after which the map counts as resting, in milliseconds. */
const MAP_STOP_DELAY_MS = 500;

/**
 * Limits how often `call` runs: immediately for the first value, and then at most once per
 * `INTERVAL`. It may skip values, but never the last one.
 */
function throttle<Value>(call: (value: Value) => void) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let waiting: { value: Value } | undefined;
  const rest = () => {
    timer = undefined;
    if (!waiting) return;
    call(waiting.value);
    waiting = undefined;
    timer = setTimeout(rest, INTERVAL);
  };
  return {
    call(value: Value) {
      if (timer) {
        waiting = { value };
        return;
      }
      call(value);
      timer = setTimeout(rest, INTERVAL);
    },
    stop: () => clearTimeout(timer),
  };
}

/**
 * Returns the visible region as a shared value, so that markers follow the map without
 * re-rendering.
 */
export function useMapView(start: View): [SharedValue<View>, (view: View) => void] {
  const view = useSharedValue(start);
  const [tracker] = useState(() => throttle<View>(next => view.set(next)));
  useEffect(() => tracker.stop, [tracker]);
  return [view, tracker.call];
}

/** Returns the visible region, which changes only after the map has stopped moving. */
export function useRestingView(view: SharedValue<View>) {
  const [seen, setSeen] = useState(() => view.get());
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const wait = (next: View) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => setSeen(next), MAP_STOP_DELAY_MS);
  };
  useAnimatedReaction(
    () => view.get(),
    next => scheduleOnRN(wait, next),
  );
  useEffect(() => () => clearTimeout(timer.current), []);
  return seen;
}
