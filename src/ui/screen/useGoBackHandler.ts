import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent } from 'react';
import { onBackButton } from '@/platform/backButton';

/**
 * Calls `handler` for the back button and the back gesture. If it returns true, nothing else
 * happens. The handler is inactive while another screen covers its own. When `extra` changes, the
 * handler is registered again, and so gets priority over newer ones.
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
