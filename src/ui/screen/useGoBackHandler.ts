import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent } from 'react';
import { onBackButton } from '@/platform/backButton';

/**
 * Calls `handler` when the guest uses the back button or the back gesture. If it returns true, the
 * app does nothing else. The handler is inactive while another screen covers the component. When
 * `extra` changes, the handler is registered again and gets priority over all others.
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
