import type { RouteName } from '@/core/routes';

/** The screen that a guard opens, "back" to close the current one, or null to change nothing. */
export type Move = RouteName | 'back' | null;

/** Returns whether the guard's screen is open. The digital key can be open above it. */
const stands = (routes: RouteName[], screen: RouteName) =>
  routes.some(
    (name, index) => name === screen && [undefined, 'KeyScreenPage'].includes(routes[index + 1]),
  );

/** Blocks a version of the app that is no longer supported. Its screen can't be closed. */
export const guardBuild = (routes: RouteName[], isSupported: boolean): Move =>
  isSupported || stands(routes, 'AppDeprecated') ? null : 'AppDeprecated';

/** Blocks the app while the list of parks is missing, and closes the screen afterwards. */
export function guardParks(routes: RouteName[], isBlocked: boolean): Move {
  if (stands(routes, 'AppDeprecated')) return null;
  if (!isBlocked) return routes.at(-1) === 'AppBlocked' ? 'back' : null;
  return stands(routes, 'AppBlocked') ? null : 'AppBlocked';
}

/** Opens the sign-in for a guest whose sign-in has expired, once per start. */
export function guardSignIn(routes: RouteName[], wasAsked: boolean, isSupported: boolean): Move {
  const isGuarded = stands(routes, 'AppDeprecated') || stands(routes, 'AppBlocked');
  if (wasAsked || isGuarded || routes.at(-1) === 'ReAuthenticate') return null;
  return isSupported ? 'ReAuthenticate' : 'AppDeprecated';
}
