import { useEffect, useRef, useState } from 'react';
import { type SharedValue, useAnimatedReaction, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import type { View } from '@/platform/map';

/** Milliseconds between two looks at a map that moves. */
const INTERVAL = 500;
/** And without a move, after which it rests. */
const MAP_STOP_DELAY_MS = 500;

/** Calls at once, then at most once in a while, and always with the last value. */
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

/** What the guest sees of a map, for the markers on it. No screen is drawn anew for its sake. */
export function useMapView(start: View): [SharedValue<View>, (view: View) => void] {
  const view = useSharedValue(start);
  const [tracker] = useState(() => throttle<View>(next => view.set(next)));
  useEffect(() => tracker.stop, [tracker]);
  return [view, tracker.call];
}

/** What the guest sees, once the map has come to rest. */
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
