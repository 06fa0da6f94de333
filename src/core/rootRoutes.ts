import { useSyncExternalStore } from 'react';
import { globalNavigationRef } from './navigation';
import type { RouteName } from './routes';

/**
 * Returns the names of the open full screens, the top one last. The list is empty until the
 * navigator is mounted.
 */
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

/**
 * Returns the names of the open full screens as one text, such as "BottomTabs > Reservation". The
 * component re-renders when they change.
 */
export const useRootRoutes = () =>
  useSyncExternalStore(subscribe, () => getRootRoutes().join(' > '));
