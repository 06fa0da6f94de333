import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';

interface Listeners {
  onForeground?(): void;
  /** Also between two states in which the guest isn't here: an iPhone tells both on the way out. */
  onBackground?(): void;
}

/** Tells when the guest leaves the app and comes back to it. */
export function useAppState({ onForeground, onBackground }: Listeners) {
  const changed = useEffectEvent((isBack: boolean) => (isBack ? onForeground : onBackground)?.());
  useEffect(() => {
    let previous = AppState.currentState;
    const subscription = AppState.addEventListener('change', state => {
      const wasAway = previous === 'inactive' || previous === 'background';
      previous = state;
      changed(wasAway && state === 'active');
    });
    return () => subscription.remove();
  }, []);
}
