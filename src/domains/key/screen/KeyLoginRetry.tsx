import { LoginRetry } from '@/domains/account';
import { useBottomSheet } from '@/ui/sheet/BottomSheetProvider';

/** Signs the guest in again, which also fetches a new key. */
export function KeyLoginRetry() {
  const { closeBottomSheet } = useBottomSheet();
  return <LoginRetry fixedAccountEmail onSuccess={closeBottomSheet} />;
}
