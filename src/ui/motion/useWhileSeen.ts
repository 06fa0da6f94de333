import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';

/**
 * Calls `begin` when the component's screen becomes visible. When another screen covers that
 * screen, calls the function that `begin` has returned. A component outside a screen always counts
 * as visible.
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
