import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useMetrics } from '@/analytics/metrics';
import { now } from '@/core/clock';
import { useIsMounted } from '@/core/useIsMounted';
import { failureText, REACT_QUERY_EXCEPTION_OFFLINE } from '@/data/failures';
import { type MessageId, useText } from '@/i18n/texts';
import { showAlert } from '@/platform/alert';
import { ServiceError } from '@/services/client';
import { useSheetOpener } from '@/ui/sheet/BottomSheetProvider';
import type { BottomSheetConfig } from '@/ui/sheet/config';
import { VerifyAccount } from '../../components/signIn/Login';
import { useCreateAccount } from '../../data/createAccount';
import { usePendingAccountVerificationStorage } from '../../data/pendingAccountVerification';
import { rememberedCredentials } from '../../data/rememberedCredentials';
import { checkNewAccount, type NewAccountForm } from '../../rules/newAccount';

/** Lifetime of the access code that the guest gets for a new account, in milliseconds. */
const DAY = 86_400_000;
/** Error code of the identity service if the email address already has an account. */
const ACCOUNT_EXISTS = 5;

const empty: NewAccountForm = {
  email: '',
  firstName: '',
  middleName: '',
  lastName: '',
  gender: 0,
  password: '',
  passwordConfirmation: '',
  agreedToTerms: false,
};

/**
 * Returns the form’s state, and a function that creates the account. After that, the function opens
 * the form for the access code, even if the guest has closed this screen.
 */
export function useAccountCreation(openBelow: (config: BottomSheetConfig) => void) {
  const text = useText();
  const { goBack } = useNavigation();
  const openBottomSheet = useSheetOpener();
  const { logEvent } = useMetrics();
  const { createAccount } = useCreateAccount();
  const pendingVerification = usePendingAccountVerificationStorage();
  const [form, setForm] = useState(empty);
  const [isSending, setIsSending] = useState(false);
  const isMounted = useIsMounted();
  const isRight = checkNewAccount(form);

  const fail = (reason: string, message: MessageId) => {
    showAlert('', text(message));
    logEvent('CreateAccountError', { reason });
  };

  async function create() {
    const { passwordConfirmation, agreedToTerms, ...account } = form;
    const answer = await createAccount(account);
    if (!answer?.success) return fail('unsuccessful', 'app.login.serverError');
    // Ignores an error of the keychain, because the account has already been created.
    await rememberedCredentials.remove().catch(() => {});
    const { vToken } = answer;
    if (!vToken) {
      showAlert('', text('app.login.createAccount.success'));
      logEvent('CreateAccountComplete');
      if (isMounted.current) goBack();
      return;
    }
    const { email, password } = account;
    const record = { expiry: now() + DAY, vToken, email, password };
    await pendingVerification.set(record).catch(() => {});
    (isMounted.current ? openBottomSheet : openBelow)({
      title: text('app.login.verifyAccount'),
      panHandleOnly: true,
      keyboardShouldPersistTaps: 'handled',
      component: () => <VerifyAccount email={email} password={password} />,
    });
  }

  async function send() {
    if (isSending) return;
    setIsSending(true);
    try {
      await create();
    } catch (failure) {
      const errors = failure instanceof ServiceError ? failure.errors : [];
      if (errors.some(({ errorCode }) => errorCode === ACCOUNT_EXISTS)) {
        fail('account_already_exists', 'app.login.createAccount.alreadyExists');
      } else if (failureText(failure) !== REACT_QUERY_EXCEPTION_OFFLINE) {
        fail('server_error', 'app.login.serverError');
      }
    }
    setIsSending(false);
  }

  return {
    form,
    isRight,
    isComplete: Object.values(isRight).every(Boolean),
    change: (values: Partial<NewAccountForm>) => setForm(current => ({ ...current, ...values })),
    isSending,
    send,
  };
}
