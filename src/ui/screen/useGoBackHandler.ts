import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';
import { onBackButton } from '@/platform/backButton';

/**
 * Hands the back button and the end of a back gesture to `handler`; true means that it is dealt
 * with. A screen's handlers rest while another one covers it. A change of `extra` puts the handler
 * before all that were registered meanwhile.
 */
export function useGoBackHandler(handler: () => boolean, extra?: unknown) {
  const navigation = useContext(NavigationContext);

  useEffect(() => {
    const handle = () => (navigation?.isFocused() ?? true) && handler();
    const stopButton = onBackButton(handle);
    const stopGesture = navigation?.addListener('gestureEnd' as never, handle);
    return () => {
      stopButton();
      stopGesture?.();
    };
  }, [navigation, handler, extra]);
}
