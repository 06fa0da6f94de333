import { Platform } from 'react-native';
import { useText } from '@/i18n/texts';
import { usePopupContentAppDeprecated, usePopupContentErrorMutation } from '@/ui/popup/notices';
import type { BottomSheetConfig } from '@/ui/sheet/config';

/** Returns the bottom sheet in which the guest signs in again to get a new key. */
export function useLoginRetrySheet(component: BottomSheetConfig['component']): BottomSheetConfig {
  const text = useText();
  return {
    key: 'login-retry',
    title: text('app.login.reLogin.title'),
    component,
    keyboardShouldPersistTaps: 'always',
    overScrollMode: Platform.OS === 'android' ? 'never' : 'auto',
    verifyNetworkBeforeOpening: true,
    noNetworkPopupContent: usePopupContentErrorMutation(),
    verifyAppVersionLoginDeprecated: true,
    appVersionLoginDeprecatedContent: usePopupContentAppDeprecated(),
  };
}
