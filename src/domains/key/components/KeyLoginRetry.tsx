import { useBottomSheet } from '@/app/components/sheet/BottomSheetProvider';
import { LoginRetry } from '@/domains/account';

/** Signs the guest in again, which also fetches a new key. */
export function KeyLoginRetry() {
  const { closeBottomSheet } = useBottomSheet();
  return <LoginRetry fixedAccountEmail onSuccess={closeBottomSheet} />;
}
