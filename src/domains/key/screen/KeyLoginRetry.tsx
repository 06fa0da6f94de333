import { LoginRetry } from '@/domains/account';
import { useBottomSheet } from '@/ui/sheet/BottomSheetProvider';

/** Lets the guest sign in again, which also fetches a new digital key. */
export function KeyLoginRetry() {
  const { closeBottomSheet } = useBottomSheet();
  return <LoginRetry fixedAccountEmail onSuccess={closeBottomSheet} />;
}
