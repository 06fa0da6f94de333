import type { NavigationAction, Router, StackNavigationState } from '@react-navigation/native';
import type { RootRoutes } from '@/core/routes';

type State = StackNavigationState<RootRoutes>;
interface Open {
  routes: readonly { key?: string; state?: Open }[];
}

const isOpen = ({ routes }: Open, key: string): boolean =>
  routes.some(route => route.key === key || (route.state && isOpen(route.state, key)));

/**
 * Three things that the stack does not do by itself. Going to the tabs closes whatever stands over
 * them. A screen that has gone, and is tapped while it fades, closes no other one. And the first
 * screen, which is the welcome or the tabs, changes beneath what is open.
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
