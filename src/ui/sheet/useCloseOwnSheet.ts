import { useIsMounted } from '@/core/useIsMounted';
import { useBottomSheet } from './BottomSheetProvider';

/** For a sheet's content: closes its own sheet, however late, and none that the guest has opened since. */
export function useCloseOwnSheet() {
  const { closeBottomSheet } = useBottomSheet();
  const isMounted = useIsMounted();
  return () => {
    if (isMounted.current) closeBottomSheet();
  };
}
