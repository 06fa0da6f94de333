import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';
import { onBackButton } from '@/platform/backButton';

/**
 * Hands the back button and the end of a back gesture to `handler`; true means that it is dealt
 * with. A change of `extra` puts the handler before all that were registered meanwhile.
 */
export function useGoBackHandler(handler: () => boolean, extra?: unknown) {
  const navigation = useContext(NavigationContext);

  useEffect(() => {
    const stopButton = onBackButton(handler);
    const stopGesture = navigation?.addListener('gestureEnd' as never, handler);
    return () => {
      stopButton();
      stopGesture?.();
    };
  }, [navigation, handler, extra]);
}
