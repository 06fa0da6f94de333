import { useEffect, useEffectEvent } from 'react';
import { globalNavigationRef, untilReady } from '@/core/navigation';
import { getRootRoutes, useRootRoutes } from '@/core/rootRoutes';
import type { RouteName } from '@/core/routes';
import { useUser } from '@/session/userContext';
import type { Move } from './rules/guards';

/**
 * Asks a guard after every change of the open screens, or of the reason that it goes by, once
 * the start is over.
 */
export function useGuard(guard: (routes: RouteName[]) => Move, reason: unknown) {
  const { userState } = useUser();
  const routes = useRootRoutes();

  // By then the guard may know more, and another one may have moved first.
  const act = useEffectEvent(() => {
    const open = getRootRoutes();
    // A popup is read first: closing it changes the open screens. Covered, it would come back later.
    if (open.at(-1) === 'PopupOverlay') return;
    const move = guard(open);
    if (move === 'back') globalNavigationRef.goBack();
    else if (move) globalNavigationRef.navigate(move as 'AppBlocked');
  });

  useEffect(() => {
    if (userState !== 'initial') void untilReady().then(isReady => isReady && act());
  }, [userState, routes, reason]);
}
