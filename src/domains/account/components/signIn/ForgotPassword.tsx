import { useEffect, useEffectEvent, useState } from 'react';
import Animated, { FadeIn } from 'react-native-reanimated';
import { useMetrics } from '@/analytics/metrics';
import { isValidEmail } from '@/core/contact';
import { useCulture } from '@/i18n/CultureProvider';
import { useText } from '@/i18n/texts';
import { showAlert } from '@/platform/alert';
import { NoResponseError } from '@/services/client';
import { Button } from '@/ui/buttons/Button';
import { FormControl } from '@/ui/forms/FormControl';
import { fadeOut } from '@/ui/motion/fadeOut';
import { Column } from '@/ui/screen/Column';
import { Text } from '@/ui/text/Text';
import { useBrand, useTheme } from '@/ui/theme/ThemeProvider';
import { useRequestPasswordReset } from '../../data/passwordReset';

interface Props {
  email?: string;
  /** True if the guest has entered the correct password, but it has expired. */
  isExpired?: boolean;
  /** True if a signed-in guest wants to change the password. */
  isChange?: boolean;
}

/** Lets the guest request an email with a link for a new password. */
export function ForgotPassword({ email = '', isExpired = false, isChange = false }: Props) {
  const { colors, space } = useTheme();
  const { brand } = useBrand();
  const { cultureCode } = useCulture();
  const text = useText();
  const { logEvent } = useMetrics();
  const { requestPasswordReset } = useRequestPasswordReset();
  const [typed, setTyped] = useState(email);
  const [isSending, setIsSending] = useState(false);
  const address = typed.trim();
  const isValid = isValidEmail(address);

  const begin = useEffectEvent(() => {
    if (isChange) logEvent('SettingsChangePasswordBegin');
  });
  useEffect(() => begin(), []);

  const send = async () => {
    if (isSending) return;
    setIsSending(true);
    try {
      await requestPasswordReset(address, cultureCode ?? '', brand);
      showAlert('', text('app.login.forgotPassword.success'));
      logEvent(isChange ? 'SettingsChangePasswordComplete' : 'RequestPasswordResetComplete');
    } catch (error) {
      showAlert('', text('app.login.forgotPassword.failed'));
      logEvent(
        isChange ? 'SettingsChangePasswordError' : 'RequestPasswordResetError',
        error instanceof NoResponseError && error.status ? { statusCode: error.status } : undefined,
      );
    }
    setIsSending(false);
  };

  return (
    <Column>
      <Animated.View
        entering={FadeIn}
        exiting={fadeOut}
        style={{ flex: 1, margin: space.l, marginHorizontal: space.xl }}
      >
        {!isChange && (
          <Text type="title" size="l" bold style={{ marginBottom: space.s }}>
            {text(isExpired ? 'app.login.passwordExpired' : 'app.login.forgotPassword')}
          </Text>
        )}
        <Text style={{ marginBottom: space.l }}>{text('app.login.forgotPassword.text')}</Text>
        <FormControl
          label={text('app.login.emailPlaceholder')}
          value={typed}
          isValid={isValid}
          onChangeText={setTyped}
          returnKeyType="next"
          autoCapitalize="none"
          autoCorrect={false}
          textContentType="emailAddress"
          keyboardType="email-address"
          autoComplete="email"
        />
        <Button
          disabled={isSending || !isValid}
          onPress={send}
          style={{ marginTop: space.s, backgroundColor: colors.secondary }}
        >
          {isSending ? (
            <Button.ActivityIndicator style={{ height: 22 }} />
          ) : (
            <Button.Text color="white">{text('app.general.send')}</Button.Text>
          )}
        </Button>
      </Animated.View>
    </Column>
  );
}
