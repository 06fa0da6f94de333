import { useSyncExternalStore } from 'react';
import { globalNavigationRef } from './navigation';
import type { RouteName } from './routes';

/** The open full screens, the visible one last. None before the navigator is there. */
export function getRootRoutes(): RouteName[] {
  const state = globalNavigationRef.isReady() ? globalNavigationRef.getRootState() : undefined;
  return (state?.routes ?? []).map(({ name }) => name as RouteName);
}

function subscribe(changed: () => void) {
  const stopState = globalNavigationRef.addListener('state', changed);
  const stopReady = globalNavigationRef.addListener('ready', changed);
  return () => {
    stopState();
    stopReady();
  };
}

/** A text that changes with them. */
export const useRootRoutes = () =>
  useSyncExternalStore(subscribe, () => getRootRoutes().join(' > '));
