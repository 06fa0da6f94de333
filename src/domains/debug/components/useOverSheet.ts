import { Platform } from 'react-native';
import { useBottomSheet } from '@/ui/sheet/BottomSheetProvider';

/**
 * Returns a function that wraps an action which opens a screen or a popup. On iOS, that screen or
 * popup appears above the debug menu. On other platforms, the menu closes first.
 */
export function useOverSheet() {
  const { closeBottomSheet } = useBottomSheet();
  return (show: () => unknown) => () => {
    if (Platform.OS !== 'ios') closeBottomSheet();
    void show();
  };
}
