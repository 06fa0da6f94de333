import { Platform } from 'react-native';
import { useText } from '@/i18n/texts';
import { usePopupContentAppDeprecated, usePopupContentErrorMutation } from '@/ui/popup/notices';
import type { BottomSheetConfig } from '@/ui/sheet/config';
import { part } from './lazy';

const Login = part('Login');

/** Asks how the guest likes the app, or a part of it. */
export const FeedbackSheet = part('FeedbackSheet');

const LoginSheet = () => <Login />;

/** The content of a sheet that signs the guest in again, without typing where that is possible. */
export const LoginRetry = part('LoginRetry');

/** With these every screen opens the sheet in which the guest signs in. */
export function useLoginSheetOptions(): BottomSheetConfig {
  const text = useText();
  return {
    key: 'login',
    // As high as the form: the first time, the sheet need not wait until that is measured.
    initialHeight: 446,
    component: LoginSheet,
    title: text('app.login.title'),
    keyboardShouldPersistTaps: 'always',
    overScrollMode: Platform.OS === 'android' ? 'never' : 'auto',
    verifyNetworkBeforeOpening: true,
    noNetworkPopupContent: usePopupContentErrorMutation(),
    verifyAppVersionLoginDeprecated: true,
    appVersionLoginDeprecatedContent: usePopupContentAppDeprecated(),
  };
}
