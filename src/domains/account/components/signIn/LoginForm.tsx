import { useEffect, useRef, useState } from 'react';
import { Keyboard, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { useMetrics } from '@/analytics/metrics';
import { navigateAsync } from '@/core/navigation';
import { useText } from '@/i18n/texts';
import { Button } from '@/ui/buttons/Button';
import { TovemaPressable } from '@/ui/buttons/TovemaPressable';
import { FormControl } from '@/ui/forms/FormControl';
import type { TextFieldHandle } from '@/ui/forms/TextField';
import { fadeOut } from '@/ui/motion/fadeOut';
import { FormCheckBox } from '@/ui/selection/FormCheckBox';
import { useBottomSheet } from '@/ui/sheet/BottomSheetProvider';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { ShowPassword } from '../ShowPassword';
import type { LoginFormState } from './useLoginForm';

/**
 * Time that the bottom sheet needs to open, in milliseconds. The app renders slow components and
 * opens the keyboard only after this time.
 */
export const ARRIVAL = 400;

interface Props {
  form: LoginFormState;
  enableCreateAccount: boolean;
  onForgotPassword: () => void;
  onLogin: () => void;
}

export function LoginForm({ form, enableCreateAccount, onForgotPassword, onLogin }: Props) {
  const { colors, space } = useTheme();
  const text = useText();
  const { logEvent } = useMetrics();
  const emailField = useRef<TextFieldHandle>(null);
  const passwordField = useRef<TextFieldHandle>(null);
  const [isHidden, setIsHidden] = useState(true);
  const [isBusy, setIsBusy] = useState(false);
  const { email, password, storeCredentials, isOwnPassword } = form.values;
  const canLogIn = form.isValid && !isBusy;

  const hasNoEmail = email === '';
  useEffect(() => {
    if (!hasNoEmail) return;
    const timer = setTimeout(() => emailField.current?.focus(), ARRIVAL);
    return () => clearTimeout(timer);
  }, [hasNoEmail]);

  const logIn = () => {
    if (!canLogIn) return;
    setIsBusy(true);
    Keyboard.dismiss();
    logEvent('Login');
    onLogin();
  };

  return (
    <Animated.View
      entering={FadeIn}
      exiting={fadeOut}
      style={{ backgroundColor: colors.white, marginHorizontal: space.l, paddingTop: space.l }}
    >
      <FormControl
        ref={emailField}
        testID="email"
        label={text('app.login.emailPlaceholder')}
        value={email}
        isValid={!form.errors.email}
        validateBeforeBlur={form.isRefused}
        editable={!form.isEmailFixed}
        // Removes spaces, because keyboards add one after a suggested email address.
        onChangeText={value => form.change({ email: value.trim() })}
        autoCapitalize="none"
        autoCorrect={false}
        textContentType="emailAddress"
        keyboardType="email-address"
        autoComplete="email"
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => passwordField.current?.focus()}
      />
      <FormControl
        ref={passwordField}
        testID="password"
        label={text('app.login.passwordPlaceholder')}
        value={password}
        isValid={!form.errors.password}
        validateBeforeBlur={form.isRefused}
        onChangeText={value => form.change({ password: value })}
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete="current-password"
        secureTextEntry={isHidden || !isOwnPassword}
        // Selects the whole remembered password when the guest taps it, because it can be replaced
        // but not edited.
        selectTextOnFocus={!isOwnPassword}
        textContentType={isHidden ? 'password' : 'none'}
        returnKeyType={form.isValid ? 'send' : 'default'}
        onSubmitEditing={logIn}
      >
        {isOwnPassword && <ShowPassword isHidden={isHidden} onChange={setIsHidden} />}
      </FormControl>
      <View
        style={{ flexDirection: 'row', justifyContent: 'space-between', marginBottom: space.xl }}
      >
        <TovemaPressable
          testID="remember-me"
          role="checkbox"
          aria-checked={storeCredentials}
          aria-label={text('app.login.storeCredentials')}
          hitSlop={10}
          onPress={() => form.change({ storeCredentials: !storeCredentials })}
          style={{ flexDirection: 'row', alignItems: 'center', gap: space.s }}
        >
          <FormCheckBox value={storeCredentials} />
          <Text size="s" color="dark">
            {text('app.login.storeCredentials')}
          </Text>
        </TovemaPressable>
        <TovemaPressable
          testID="login-forgot-password"
          role="link"
          hitSlop={14}
          onPress={() => {
            logEvent('RequestPasswordReset', { origin: 'login_form' });
            onForgotPassword();
          }}
          style={{ alignSelf: 'center' }}
        >
          <Text size="s" color="tertiary">
            {text('app.login.forgotPassword')}
          </Text>
        </TovemaPressable>
      </View>
      <Button
        testID="login-button"
        disabled={!canLogIn}
        aria-busy={isBusy}
        onPress={logIn}
        style={{ backgroundColor: colors.secondary }}
      >
        {isBusy ? (
          <Button.ActivityIndicator style={{ height: 22 }} />
        ) : (
          <Button.Text color="white">{text('app.login.login')}</Button.Text>
        )}
      </Button>
      {enableCreateAccount && <CreateAccountLink />}
    </Animated.View>
  );
}

function CreateAccountLink() {
  const { space } = useTheme();
  const text = useText();
  const { logEvent } = useMetrics();
  const { closeBottomSheet } = useBottomSheet();
  return (
    <TovemaPressable
      testID="login-create-account"
      role="link"
      hitSlop={12}
      onPress={() => {
        logEvent('CreateAccountBegin');
        void navigateAsync('CreateAccount');
        closeBottomSheet();
      }}
      style={{ marginTop: space.xl, alignSelf: 'center' }}
    >
      <Text color="gray" center>
        {text('app.login.noAccount')}{' '}
        <Text color="tertiary" bold>
          {text('app.login.createAccount')}
        </Text>
      </Text>
    </TovemaPressable>
  );
}
