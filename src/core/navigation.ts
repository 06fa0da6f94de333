import { createNavigationContainerRef, findFocusedRoute } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { type ReactElement, useSyncExternalStore } from 'react';
import type { RootRoutes } from './routes';

/**
 * Root navigator, which contains the bottom tabs and all full screens. Each domain adds its own
 * routes.
 */
export const RootStack = createNativeStackNavigator<RootRoutes>();

/**
 * Gives code outside React components access to navigation. Its calls have no effect until the
 * navigator is mounted.
 */
export const globalNavigationRef = createNavigationContainerRef<RootRoutes>();

/** Interval at which `until` checks its condition, and its default timeout, in milliseconds. */
const INTERVAL = 100;
const CONDITION_TIMEOUT_MS = 5000;

/** Waits until `isTrue` returns true. Returns false after the timeout. */
export async function until(isTrue: () => boolean, patience = CONDITION_TIMEOUT_MS) {
  const looks = patience / INTERVAL;
  for (let look = 0; look < looks && !isTrue(); look++) {
    await new Promise(resolve => setTimeout(resolve, INTERVAL));
  }
  return isTrue();
}

export const untilReady = () => until(globalNavigationRef.isReady);

/** Opens a screen. If the root navigator isn’t mounted yet, this function waits for it. */
export async function navigateAsync<Name extends keyof RootRoutes>(
  ...route: undefined extends RootRoutes[Name]
    ? [name: Name, params?: RootRoutes[Name]]
    : [name: Name, params: RootRoutes[Name]]
) {
  // `navigate` accepts only a route that is known at compile time. This type lets it accept any
  // route.
  const navigate = globalNavigationRef.navigate as (name: Name, params?: RootRoutes[Name]) => void;
  if (await untilReady()) navigate(route[0], route[1]);
}

export async function goBackAsync() {
  if ((await untilReady()) && globalNavigationRef.canGoBack()) globalNavigationRef.goBack();
}

const operations = { navigateAsync, goBackAsync };
export const useNavigationAsync = () => operations;

type ShowPopup = (content: ReactElement) => void;
let showAboveScreens: ShowPopup | null = null;

/**
 * Makes `openPopupOverlay` call `show` until the returned function is called. An open bottom sheet
 * uses `takePopups` to show popups itself, because the sheet would cover all other popups.
 */
export function takePopups(show: ShowPopup) {
  showAboveScreens = show;
  return () => {
    showAboveScreens = null;
  };
}

/** Shows a popup from code that has no access to `PopupProvider`. */
export function openPopupOverlay(content: ReactElement) {
  if (showAboveScreens) return showAboveScreens(content);
  if (globalNavigationRef.isReady()) globalNavigationRef.navigate('PopupOverlay', { content });
}

function getRouteInSight() {
  const state = globalNavigationRef.isReady() ? globalNavigationRef.getRootState() : undefined;
  const routes = state?.routes.filter(({ name }) => name !== 'PopupOverlay') ?? [];
  return findFocusedRoute({ routes, index: routes.length - 1 })?.name;
}
const onNavigation = (listener: () => void) => globalNavigationRef.addListener('state', listener);

/** Returns the name of the top screen. If a popup is open, this is the screen below the popup. */
export const useRouteInSight = () => useSyncExternalStore(onNavigation, getRouteInSight);
