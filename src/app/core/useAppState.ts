import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';

/** Tells when the guest comes back to the app. */
export function useAppState({ onForeground }: { onForeground: () => void }) {
  const comeBack = useEffectEvent(onForeground);
  useEffect(() => {
    let previous = AppState.currentState;
    const subscription = AppState.addEventListener('change', state => {
      if (state === 'active' && (previous === 'inactive' || previous === 'background')) comeBack();
      previous = state;
    });
    return () => subscription.remove();
  }, []);
}
