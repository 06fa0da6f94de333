import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent } from 'react';
import { onBackButton } from '@/platform/backButton';

/**
 * Calls `handler` when the guest goes back, unless another screen covers the component. If
 * `handler` returns true, the back button does nothing else. A change of `extra` gives `handler`
 * priority over all other handlers.
 */
export function useGoBackHandler(handler: () => boolean, extra?: unknown) {
  const navigation = useContext(NavigationContext);
  const answer = useEffectEvent(() => (navigation?.isFocused() ?? true) && handler());

  useEffect(() => {
    const handle = () => answer();
    const stopButton = onBackButton(handle);
    const stopGesture = navigation?.addListener('gestureEnd' as never, handle);
    return () => {
      stopButton();
      stopGesture?.();
    };
  }, [navigation, extra]);
}
