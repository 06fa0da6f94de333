import { Platform } from 'react-native';
import { useText } from '@/i18n/texts';
import { usePopupContentAppDeprecated, usePopupContentErrorMutation } from '@/ui/popup/notices';
import type { BottomSheetConfig } from '@/ui/sheet/config';
import { part } from './lazy';

const Login = part('Login');

export const FeedbackSheet = part('FeedbackSheet');

const LoginSheet = () => <Login />;

/** Signs the guest in again in a bottom sheet, with known credentials if possible. */
export const LoginRetry = part('LoginRetry');

export function useLoginSheetOptions(): BottomSheetConfig {
  const text = useText();
  return {
    key: 'login',
    // Height of the sign-in form in points. It is used until the form was measured for the first
    // time.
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
