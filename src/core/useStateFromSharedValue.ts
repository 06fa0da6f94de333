import { useState } from 'react';
import { type SharedValue, useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/** Follows a value of the UI thread, for what React draws by it. */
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
