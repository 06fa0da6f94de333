import { useEffect } from 'react';
import { useBottomSheet } from './BottomSheetProvider';

/**
 * Prevents the guest from closing the bottom sheet while `isSending` is true. Closing it wouldn't
 * cancel the request.
 */
export function useKeepSheetOpen(isSending: boolean) {
  const { setCloseable } = useBottomSheet();
  useEffect(() => {
    if (!isSending) return;
    setCloseable(false);
    return () => setCloseable(true);
  }, [isSending, setCloseable]);
}
