import { useIsMounted } from '@/core/useIsMounted';
import { useBottomSheet } from './BottomSheetProvider';

/**
 * Returns a function that closes the bottom sheet around the calling component. The function does
 * nothing if the guest has already closed that sheet.
 */
export function useCloseOwnSheet() {
  const { closeBottomSheet } = useBottomSheet();
  const isMounted = useIsMounted();
  return () => {
    if (isMounted.current) closeBottomSheet();
  };
}
