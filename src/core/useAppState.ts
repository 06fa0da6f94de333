import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';

interface Listeners {
  onForeground?(): void;
  /**
   * Called when the app becomes inactive, and when it moves to the background. On iOS, both happen
   * when the guest leaves the app, so the listener is called twice.
   */
  onBackground?(): void;
}

/** Calls a listener when the guest leaves the app or returns to it. */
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
