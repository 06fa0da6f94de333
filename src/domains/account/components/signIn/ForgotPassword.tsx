import { useEffect, useEffectEvent, useState } from 'react';
import Animated, { FadeIn } from 'react-native-reanimated';
import { useMetrics } from '@/app/analytics/metrics';
import { Button } from '@/app/components/buttons/Button';
import { FormControl } from '@/app/components/forms/FormControl';
import { fadeOut } from '@/app/components/motion/fadeOut';
import { Column } from '@/app/components/screen/Column';
import { Text } from '@/app/components/text/Text';
import { useBrand, useTheme } from '@/app/components/theme/ThemeProvider';
import { isValidEmail } from '@/app/core/contact';
import { NoAnswer } from '@/app/data/client';
import { useCulture } from '@/app/i18n/CultureProvider';
import { useText } from '@/app/i18n/texts';
import { showAlert } from '@/platform/alert';
import { useRequestPasswordReset } from '../../data/passwordReset';

interface Props {
  email?: string;
  /** The password was right, but has to be renewed. */
  isExpired?: boolean;
  /** The signed-in guest wants another one. */
  isChange?: boolean;
}

/** Asks for an e-mail with a link for a new password. */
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
        error instanceof NoAnswer && error.status ? { statusCode: error.status } : undefined,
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
