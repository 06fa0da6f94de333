import type { RouteName } from '@/core/routes';

/** Where a guard sends the guest; null leaves everything as it is. */
export type Move = RouteName | 'back' | null;

/** The guard's screen shows, or the digital key that the guest has opened from it. */
const stands = (routes: RouteName[], screen: RouteName) =>
  routes.some(
    (name, index) => name === screen && [undefined, 'KeyScreenPage'].includes(routes[index + 1]),
  );

/** A build that is too old goes no further. Its screen has no way out. */
export const guardBuild = (routes: RouteName[], isSupported: boolean): Move =>
  isSupported || stands(routes, 'AppDeprecated') ? null : 'AppDeprecated';

/** Without parks there is nothing to show. */
export function guardParks(routes: RouteName[], isBlocked: boolean): Move {
  if (stands(routes, 'AppDeprecated')) return null;
  if (!isBlocked) return routes.at(-1) === 'AppBlocked' ? 'back' : null;
  return stands(routes, 'AppBlocked') ? null : 'AppBlocked';
}

/** A refused guest signs in again, once in a run, as soon as the app has something to show. */
export function guardSignIn(routes: RouteName[], wasAsked: boolean, isSupported: boolean): Move {
  const isGuarded = stands(routes, 'AppDeprecated') || stands(routes, 'AppBlocked');
  if (wasAsked || isGuarded || routes.at(-1) === 'ReAuthenticate') return null;
  return isSupported ? 'ReAuthenticate' : 'AppDeprecated';
}
