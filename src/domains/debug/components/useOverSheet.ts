import { Platform } from 'react-native';
import { useBottomSheet } from '@/ui/sheet/BottomSheetProvider';

/**
 * Returns a function that wraps an action. The action opens a screen or a popup, which appears
 * above the debug menu on iOS. On other platforms, the menu closes first.
 */
export function useOverSheet() {
  const { closeBottomSheet } = useBottomSheet();
  return (show: () => unknown) => () => {
    if (Platform.OS !== 'ios') closeBottomSheet();
    void show();
  };
}
