import type { RouteName } from '@/core/routes';

/**
 * Result of a guard: the screen to open, "back" to close the top screen, or null to change nothing.
 */
export type Move = RouteName | 'back' | null;

/**
 * Returns whether `screen` is on top, or covered only by the digital key. The guest can open the
 * key from a screen that blocks the app.
 */
const stands = (routes: RouteName[], screen: RouteName) =>
  routes.some(
    (name, index) => name === screen && [undefined, 'KeyScreenPage'].includes(routes[index + 1]),
  );

/**
 * Opens `AppDeprecated` if this version of the app is no longer supported. The guest can't close
 * that screen.
 */
export const guardBuild = (routes: RouteName[], isSupported: boolean): Move =>
  isSupported || stands(routes, 'AppDeprecated') ? null : 'AppDeprecated';

/** Opens `AppBlocked` while the list of parks is missing, and closes it afterwards. */
export function guardParks(routes: RouteName[], isBlocked: boolean): Move {
  if (stands(routes, 'AppDeprecated')) return null;
  if (!isBlocked) return routes.at(-1) === 'AppBlocked' ? 'back' : null;
  return stands(routes, 'AppBlocked') ? null : 'AppBlocked';
}

/**
 * Opens the sign-in for a guest whose sign-in has expired, once per start of the app. If this
 * version no longer supports signing in, it opens `AppDeprecated` instead.
 */
export function guardSignIn(routes: RouteName[], wasAsked: boolean, isSupported: boolean): Move {
  const isGuarded = stands(routes, 'AppDeprecated') || stands(routes, 'AppBlocked');
  if (wasAsked || isGuarded || routes.at(-1) === 'ReAuthenticate') return null;
  return isSupported ? 'ReAuthenticate' : 'AppDeprecated';
}
