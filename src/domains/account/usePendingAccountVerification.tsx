import { useEffect, useEffectEvent } from 'react';
import { now } from '@/core/clock';
import { useText } from '@/i18n/texts';
import { useSheetOpener } from '@/ui/sheet/BottomSheetProvider';
import { usePendingAccountVerificationStorage } from './data/pendingAccountVerification';
import { part } from './lazy';

const VerifyAccount = part('VerifyAccount');

/**
 * Opens the form for the access code when the app starts, if the guest hasn’t activated a new
 * account yet.
 */
export function usePendingAccountVerification() {
  const text = useText();
  const openBottomSheet = useSheetOpener();
  const pendingVerification = usePendingAccountVerificationStorage();

  const check = useEffectEvent(async () => {
    const { vToken, expiry, email = '', password = '' } = await pendingVerification.get();
    if (!vToken) return;
    // Deletes the stored data of the new account if its access code has expired. If the keychain
    // fails, the next start of the app tries again.
    if (expiry && expiry < now()) return pendingVerification.remove().catch(() => {});
    openBottomSheet({
      key: 'login',
      title: text('app.login.title'),
      keyboardShouldPersistTaps: 'handled',
      component: () => <VerifyAccount email={email} password={password} />,
    });
  });
  useEffect(() => void check(), []);
}
