import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';

/**
 * Calls `begin` when the guest comes to the screen around it, and what that returns when another tab
 * or screen covers this one. What stands in no screen is always seen.
 */
export function useWhileSeen(begin: () => () => void) {
  const navigation = useContext(NavigationContext);

  useEffect(() => {
    let end: (() => void) | undefined;
    const come = () => {
      end ??= begin();
    };
    const go = () => {
      end?.();
      end = undefined;
    };
    if (navigation?.isFocused() ?? true) come();
    const stops = [navigation?.addListener('focus', come), navigation?.addListener('blur', go)];
    return () => {
      for (const stop of stops) stop?.();
      go();
    };
  }, [navigation, begin]);
}
