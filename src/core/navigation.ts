import { createNavigationContainerRef, findFocusedRoute } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { type ReactElement, useSyncExternalStore } from 'react';
import type { RootRoutes } from './routes';

/** The one stack of full screens. Each domain adds its own routes to it. */
export const RootStack = createNativeStackNavigator<RootRoutes>();

/** The app-wide handle, for code outside the screens. It does nothing until the container is there. */
export const globalNavigationRef = createNavigationContainerRef<RootRoutes>();

/** Milliseconds between two looks, and until the wait is given up. */
const INTERVAL = 100;
const CONDITION_TIMEOUT_MS = 5000;

/** False when it does not come true in time. */
export async function until(isTrue: () => boolean, patience = CONDITION_TIMEOUT_MS) {
  const looks = patience / INTERVAL;
  for (let look = 0; look < looks && !isTrue(); look++) {
    await new Promise(resolve => setTimeout(resolve, INTERVAL));
  }
  return isTrue();
}

export const untilReady = () => until(globalNavigationRef.isReady);

/** For code that runs beside the root navigator, perhaps before it shows anything. */
export async function navigateAsync<Name extends keyof RootRoutes>(
  ...route: undefined extends RootRoutes[Name]
    ? [name: Name, params?: RootRoutes[Name]]
    : [name: Name, params: RootRoutes[Name]]
) {
  // The library types this call for one route at a time, not for a route that is still open.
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

/** What covers the screens covers their popups too, and shows them itself until it is gone. */
export function takePopups(show: ShowPopup) {
  showAboveScreens = show;
  return () => {
    showAboveScreens = null;
  };
}

/** Shows a popup from where no popup host is near. */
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

/** The screen on top, also while a popup stands over it: that takes the focus, but not the sight. */
export const useRouteInSight = () => useSyncExternalStore(onNavigation, getRouteInSight);
