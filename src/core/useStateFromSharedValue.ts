import { useState } from 'react';
import { type SharedValue, useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/**
 * Returns the content of a shared value as React state, so that the component re-renders when the
 * content changes. `start` must be the initial content.
 */
export function useStateFromSharedValue<Value>(value: SharedValue<Value>, start: Value) {
  const [state, setState] = useState(start);
  useAnimatedReaction(
    () => value.get(),
    (current, before) => {
      if (before !== null && current !== before) scheduleOnRN(setState, current);
    },
  );
  return state;
}
