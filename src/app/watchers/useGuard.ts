import { useEffect, useEffectEvent } from 'react';
import { globalNavigationRef, untilReady } from '@/core/navigation';
import { getRootRoutes, useRootRoutes } from '@/core/rootRoutes';
import type { RouteName } from '@/core/routes';
import { useUser } from '@/session/userContext';
import type { Move } from './rules/guards';

/**
 * Calls `guard` when the open screens or `reason` change. Then opens the screen that `guard`
 * returns, or closes the top screen if it returns "back". Does nothing until the app has loaded.
 */
export function useGuard(guard: (routes: RouteName[]) => Move, reason: unknown) {
  const { userState } = useUser();
  const routes = useRootRoutes();

  // Reads the open screens again, because another guard may have changed them in the meantime.
  const act = useEffectEvent(() => {
    const open = getRootRoutes();
    // Does nothing while a popup is open, because a new screen would only cover the popup. The
    // guard runs again when the popup closes.
    if (open.at(-1) === 'PopupOverlay') return;
    const move = guard(open);
    if (move === 'back') globalNavigationRef.goBack();
    else if (move) globalNavigationRef.navigate(move as 'AppBlocked');
  });

  useEffect(() => {
    if (userState !== 'initial') void untilReady().then(isReady => isReady && act());
  }, [userState, routes, reason]);
}
