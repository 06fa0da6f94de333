import type { NavigationAction, Router, StackNavigationState } from '@react-navigation/native';
import type { RootRoutes } from '@/core/routes';

type State = StackNavigationState<RootRoutes>;
interface Open {
  routes: readonly { key?: string; state?: Open }[];
}

const isOpen = ({ routes }: Open, key: string): boolean =>
  routes.some(route => route.key === key || (route.state && isOpen(route.state, key)));

/**
 * Changes the behaviour of the stack navigator in three cases:
 * - Navigating to the tabs closes all screens above them.
 * - Closing a screen twice doesn't close the screen below it.
 * - The onboarding and the tabs can replace each other while other screens are open above them.
 */
export const rootRouter = <Action extends NavigationAction>(original: Router<State, Action>) => ({
  getStateForAction(...[state, action, options]: Parameters<typeof original.getStateForAction>) {
    const { type, payload, source } = action as {
      type: string;
      payload?: { name?: string };
      source?: string;
    };
    if (type === 'GO_BACK' && source && !isOpen(state, source)) return state;
    const closes = type === 'NAVIGATE' && payload?.name === 'BottomTabs';
    const whole = closes ? { ...action, payload: { ...payload, pop: true } } : action;
    return original.getStateForAction(state, whole, options);
  },

  getStateForRouteNamesChange(
    ...[state, options]: Parameters<typeof original.getStateForRouteNamesChange>
  ): State {
    const next = original.getStateForRouteNamesChange(state, options);
    const first = original.getInitialState(options).routes[0];
    if (!first || next.routes.some(({ name }) => name === first.name)) return next;
    return { ...next, index: next.index + 1, routes: [first, ...next.routes] };
  },
});
