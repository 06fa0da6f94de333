import { Platform } from 'react-native';
import { useBottomSheet } from '@/ui/sheet/BottomSheetProvider';

/** An iPhone shows screens and popups over the menu's sheet; elsewhere it would hide them. */
export function useOverSheet() {
  const { closeBottomSheet } = useBottomSheet();
  return (show: () => unknown) => () => {
    if (Platform.OS !== 'ios') closeBottomSheet();
    void show();
  };
}
