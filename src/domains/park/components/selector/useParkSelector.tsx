import { useText } from '@/i18n/texts';
import { useSheetOpener } from '@/ui/sheet/BottomSheetProvider';
import { ParkSelector } from './ParkSelector';

/** Returns the function that opens the bottom sheet with the list and the map of all parks. */
export function useParkSelector() {
  const text = useText();
  const openBottomSheet = useSheetOpener();
  return () =>
    openBottomSheet({
      component: ParkSelector,
      title: text('app.park.select'),
      fullHeight: true,
      backgroundColor: 'canvas',
      delay: 400,
      disableScroll: true,
      keyboardShouldPersistTaps: 'always',
      panHandleOnly: true,
    });
}
