import { useMetrics } from '@/analytics/metrics';
import { globalNavigationRef } from '@/core/navigation';
import type { RouteName } from '@/core/routes';
import { links } from '@/platform/links';
import { useSheetOpener } from '../sheet/BottomSheetProvider';
import type { ListItem } from './ListItem';

/** What a press does: an action alone, or a link, a screen and a sheet. */
export type Press = Pick<
  ListItem,
  'onPress' | 'linkTo' | 'bottomSheet' | 'navigateTo' | 'navigateParams' | 'event'
>;

/** Nothing for what does nothing. */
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
      // The library types this call for one route at a time, not for whichever is named here.
      const navigate = globalNavigationRef.navigate as (name: RouteName, params?: object) => void;
      navigate(navigateTo, navigateParams);
    } else if (bottomSheet) openBottomSheet(bottomSheet);
  };
}
