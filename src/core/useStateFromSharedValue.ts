import { useState } from 'react';
import { type SharedValue, useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/** Returns a shared value of the UI thread as React state. */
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
