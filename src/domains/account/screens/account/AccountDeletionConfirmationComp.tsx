import { useState } from 'react';
import { View } from 'react-native';
import { useMetrics } from '@/analytics/metrics';
import { failureText, REACT_QUERY_EXCEPTION_OFFLINE } from '@/data/failures';
import { type MessageId, useText } from '@/i18n/texts';
import { showAlert } from '@/platform/alert';
import { ServiceError } from '@/services/client';
import { Button } from '@/ui/buttons/Button';
import { FormControl } from '@/ui/forms/FormControl';
import { Column } from '@/ui/screen/Column';
import { useBottomSheet } from '@/ui/sheet/BottomSheetProvider';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { useDeleteAccount } from '../../data/deleteAccount';
import { endIdentitySession } from '../../data/identitySession';
import { useLogout } from '../../data/logout';
import { useGetProfile } from '../../data/profile';
import { forgetCredentials } from '../../data/rememberedCredentials';

/** Deletes the account after the guest has entered the password, and signs out. */
export function AccountDeletionConfirmationComp() {
  const text = useText();
  const { colors, space } = useTheme();
  const { closeBottomSheet } = useBottomSheet();
  const { logEvent } = useMetrics();
  const { data: profile } = useGetProfile();
  const { requestAccountDeletion } = useDeleteAccount();
  const { logout } = useLogout();
  const [password, setPassword] = useState('');
  const [isBusy, setIsBusy] = useState(false);
  const canDelete = !isBusy && password !== '';

  const fail = (reason: string, message: MessageId) => {
    logEvent('DeleteRequestFailed', { reason });
    showAlert(text('app.general.oops'), text(message));
    setIsBusy(false);
  };

  const requestDeletion = async () => {
    const emailAddress = profile?.emailAddress;
    if (!emailAddress) {
      return fail(
        'email address missing in profile data',
        'app.login.delete.errorMissingEmailAddressText',
      );
    }
    setIsBusy(true);
    try {
      const answer = await requestAccountDeletion({ emailAddress, password });
      if (!answer?.success) throw new Error('refused');
    } catch (failure) {
      if (failureText(failure) === REACT_QUERY_EXCEPTION_OFFLINE) return setIsBusy(false);
      const errors = failure instanceof ServiceError ? failure.errors : [];
      return errors.some(({ message }) => message === 'invalid credentials')
        ? fail('password incorrect', 'app.login.delete.errorIncorrectPasswordText')
        : fail('unexpected error', 'app.login.delete.errorUnexpectedText');
    }
    logEvent('DeleteRequestSuccess');
    showAlert(text('app.general.success'), text('app.login.delete.successText'));
    const ending = endIdentitySession();
    await forgetCredentials(emailAddress);
    await logout();
    logEvent((await ending) ? 'DeleteRequestLogoutSuccess' : 'DeleteRequestLogoutError');
  };

  return (
    <Column>
      <View style={{ alignItems: 'center', marginHorizontal: space.l }}>
        <Text size="s" center style={{ maxWidth: '80%', marginVertical: space.l }}>
          {text('app.login.delete.confirmation.explanation')}
          {'\n\n'}
          {text('app.login.delete.confirmation.pleaseConfirm')}
        </Text>
        <FormControl
          aria-label={text('app.login.passwordPlaceholder')}
          value={password}
          onChangeText={setPassword}
          isValid={password !== ''}
          optional
          secureTextEntry
          textContentType="password"
          autoComplete="current-password"
          autoCorrect={false}
          autoCapitalize="none"
          returnKeyType="send"
          onSubmitEditing={() => canDelete && requestDeletion()}
          style={{ width: '100%' }}
        />
        <Button
          disabled={!canDelete}
          aria-busy={isBusy}
          onPress={requestDeletion}
          style={{ width: '100%', backgroundColor: colors.attention }}
        >
          {isBusy ? (
            <Button.ActivityIndicator />
          ) : (
            <Button.Text color="white">
              {text('app.login.delete.confirmation.positive')}
            </Button.Text>
          )}
        </Button>
        <Button type="transparent" disabled={isBusy} onPress={closeBottomSheet}>
          <Button.Text color="tertiary">{text('app.general.cancel')}</Button.Text>
        </Button>
      </View>
    </Column>
  );
}
