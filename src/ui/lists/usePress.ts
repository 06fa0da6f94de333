import { useMetrics } from '@/analytics/metrics';
import { globalNavigationRef } from '@/core/navigation';
import type { RouteName } from '@/core/routes';
import { links } from '@/platform/links';
import { useSheetOpener } from '../sheet/BottomSheetProvider';
import type { ListItem } from './ListItem';

/** Properties of a row that define what happens when the guest presses it. */
export type Press = Pick<
  ListItem,
  'onPress' | 'linkTo' | 'bottomSheet' | 'navigateTo' | 'navigateParams' | 'event'
>;

/** Returns the row's press handler, or undefined for a row without an action. */
export function usePress({
  onPress,
  linkTo,
  navigateTo,
  navigateParams,
  bottomSheet,
  event,
}: Press) {
  const { logEvent } = useMetrics();
  const openBottomSheet = useSheetOpener();
  if (!onPress && !linkTo && !navigateTo && !bottomSheet) return undefined;
  return () => {
    if (event) logEvent(event);
    if (onPress) return onPress();
    if (linkTo) links.open(linkTo);
    if (navigateTo) {
      // `navigate` accepts only a route that is known at compile time. This type lets it accept any
      // route.
      const navigate = globalNavigationRef.navigate as (name: RouteName, params?: object) => void;
      navigate(navigateTo, navigateParams);
    } else if (bottomSheet) openBottomSheet(bottomSheet);
  };
}
