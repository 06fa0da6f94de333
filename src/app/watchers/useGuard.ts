import { useEffect } from 'react';
import { globalNavigationRef, untilReady } from '@/app/core/navigation';
import { getRootRoutes, useRootRoutes } from '@/app/core/rootRoutes';
import type { RouteName } from '@/app/core/routes';
import { useUser } from '@/app/session/userContext';
import type { Move } from './rules/guards';

/**
 * Asks a guard after every change of the open screens, or of what it goes by, once the start is
 * over. It gets the screens of the moment at which it acts: another guard may have moved first.
 */
export function useGuard(guard: (routes: RouteName[]) => Move, ...reasons: unknown[]) {
  const { userState } = useUser();
  const routes = useRootRoutes();

  useEffect(() => {
    if (userState === 'initial') return;
    untilReady().then(isReady => {
      const move = isReady ? guard(getRootRoutes()) : null;
      if (move === 'back') globalNavigationRef.goBack();
      else if (move) globalNavigationRef.navigate(move as 'AppBlocked');
    });
  }, [userState, routes, ...reasons]);
}
