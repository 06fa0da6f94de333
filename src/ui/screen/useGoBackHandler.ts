import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent } from 'react';
import { onBackButton } from '@/platform/backButton';

/**
 * Hands the back button and the end of a back gesture to `handler`; true means that it is dealt
 * with. A screen's handlers rest while another one covers it. A change of `extra` puts the handler
 * before all that were registered meanwhile.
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
