import { useState } from 'react';
import { View } from 'react-native';
import { failureText } from '@/data/failures';
import { format, type MessageId, useText } from '@/i18n/texts';
import { Button } from '@/ui/buttons/Button';
import { TovemaPressable } from '@/ui/buttons/TovemaPressable';
import { GradientBox } from '@/ui/effects/GradientBox';
import { FormControl } from '@/ui/forms/FormControl';
import { Loader } from '@/ui/illustrations/Loader';
import { Column } from '@/ui/screen/Column';
import { CheckmarkBadge } from '@/ui/selection/FormCheckBox';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { useActivateAccount, useRequestActivationCode } from '../../data/activation';
import { activationError, CODE_EXPIRED } from '../../rules/activationErrors';

const CODE_LENGTH = 6;

interface Props {
  email: string;
  password: string;
  onActivated: () => void;
}

export function ActivationForm({ email, password, onActivated }: Props) {
  const { space } = useTheme();
  const text = useText();
  const { requestActivationCode, isPending } = useRequestActivationCode();
  const { activateAccount } = useActivateAccount();
  const [code, setCode] = useState('');
  const [error, setError] = useState<MessageId>();
  const [isActivating, setIsActivating] = useState(false);
  const [isResent, setIsResent] = useState(false);

  /** Requests a new access code. Returns the error message if none was sent. */
  const resend = async (): Promise<MessageId | undefined> => {
    setIsResent(false);
    try {
      const vToken = await requestActivationCode({ email, password });
      setIsResent(Boolean(vToken));
      return vToken ? undefined : 'app.login.serverError';
    } catch {
      // Returns no error message, because a popup already tells the guest that there is no
      // connection.
      return undefined;
    }
  };

  const activate = async () => {
    setIsActivating(true);
    try {
      const { success } = await activateAccount(code.trim());
      if (success) return onActivated();
      setError('app.forms.tablebooking.error.generic');
    } catch (failure) {
      const reason = failureText(failure);
      const unsent = reason === CODE_EXPIRED ? await resend() : undefined;
      setError(unsent ?? activationError(reason));
    }
    setIsActivating(false);
  };

  if (isPending) return <Loader style={{ alignSelf: 'center' }} />;

  const line = { lineHeight: 26 };
  return (
    <Column>
      <View style={{ marginHorizontal: space.l, marginTop: space.l }}>
        <Text color="dark" center useParser style={line}>
          {format(text('app.login.verifyAccount.codeSent'), email)}
        </Text>
        <FormControl
          aria-label={text('app.login.verifyAccount')}
          value={code}
          onChangeText={value => {
            setError(undefined);
            setCode(value);
          }}
          isValid={!error}
          errorMessage={error && text(error)}
          validateBeforeBlur
          optional
          keyboardType="numeric"
          autoComplete="one-time-code"
          textContentType="oneTimeCode"
          style={{ marginTop: space.m }}
        />
        <Button
          disabled={
            code.length < CODE_LENGTH ||
            isActivating ||
            error === 'app.login.verifyAccount.tooManyAttempts'
          }
          onPress={activate}
          style={{ marginBottom: space.l }}
        >
          <Button.Text>{text('app.login.verifyAccount.button')}</Button.Text>
        </Button>
        <Text color="dark" bold center useParser style={line}>
          {text('app.login.verifyAccount.noCode')}
        </Text>
        <TovemaPressable
          testID="verify-account"
          hitSlop={12}
          onPress={async () => setError(await resend())}
          style={{ alignSelf: 'center' }}
        >
          <Text color="tertiary" bold center>
            {text('app.login.verifyAccount.resend')}
          </Text>
        </TovemaPressable>
        <Text color="dark" center italic>
          {text('app.login.verifyAccount.tip')}
        </Text>
        {isResent && (
          <GradientBox style={{ marginVertical: space.l }}>
            <View
              style={{
                flexDirection: 'row',
                alignItems: 'center',
                gap: space.m,
                marginRight: 22,
              }}
            >
              <CheckmarkBadge size="l" />
              <Text size="s" aria-live="polite">
                {text('app.login.verifyAccount.resend.success')}
              </Text>
            </View>
          </GradientBox>
        )}
      </View>
    </Column>
  );
}
