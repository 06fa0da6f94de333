import { View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { Circle, Defs, LinearGradient, Path, Stop, Svg } from 'react-native-svg';
import { useMetrics } from '@/analytics/metrics';
import { type MessageId, useText } from '@/i18n/texts';
import { Button } from '@/ui/buttons/Button';
import { TovemaPressable } from '@/ui/buttons/TovemaPressable';
import { fadeOut } from '@/ui/motion/fadeOut';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/ThemeProvider';

interface Props {
  errorMessage?: MessageId;
  onTryAgain: () => void;
  onForgotPassword: () => void;
}

/** Explains why the sign-in has failed, with a button to try again. */
export function LoginError({ errorMessage, onTryAgain, onForgotPassword }: Props) {
  const { space } = useTheme();
  const text = useText();
  const { logEvent } = useMetrics();
  return (
    <Animated.View
      entering={FadeIn}
      exiting={fadeOut}
      style={{
        alignItems: 'center',
        paddingTop: 2 * space.xl,
        paddingBottom: space.m,
        paddingHorizontal: space.xl,
        gap: space.xl,
      }}
    >
      <AttentionSymbol />
      {errorMessage && (
        <View>
          <Text color="gray" center aria-live="polite">
            {text(errorMessage)}
          </Text>
          {errorMessage === 'app.login.invalidCredentials' && (
            <TovemaPressable
              role="link"
              hitSlop={14}
              onPress={() => {
                onForgotPassword();
                logEvent('RequestPasswordReset', { origin: 'login_error' });
              }}
              style={{ alignSelf: 'center', marginTop: space.s }}
            >
              <Text size="s" color="tertiary" center>
                {text('app.login.forgotPassword')}
              </Text>
            </TovemaPressable>
          )}
        </View>
      )}
      <Button
        testID="login-error-button"
        onPress={onTryAgain}
        style={{ alignSelf: 'stretch', marginTop: space.xl }}
      >
        <Button.Text>{text('app.login.retry')}</Button.Text>
      </Button>
    </Animated.View>
  );
}

/** Path of a circle with an exclamation mark cut out of it. */
const disc =
  'M75 50a25 25 0 1 1 0 50a25 25 0 0 1 0-50Z' +
  'M75 60a3.2 3.2 0 0 0-3.2 3.4l.9 14.4a2.3 2.3 0 0 0 4.6 0l.9-14.4A3.2 3.2 0 0 0 75 60Z' +
  'M75 83.6a3.2 3.2 0 1 0 0 6.4a3.2 3.2 0 0 0 0-6.4Z';

const AttentionSymbol = () => (
  <Svg width={150} height={150} aria-hidden>
    <Defs>
      {[
        { id: 'ring', from: 3, to: 147 },
        { id: 'disc', from: 50, to: 100 },
      ].map(({ id, from, to }) => (
        <LinearGradient
          key={id}
          id={`attention-${id}`}
          gradientUnits="userSpaceOnUse"
          x1={from}
          y1={from}
          x2={to}
          y2={to}
        >
          <Stop offset={0} stopColor="#F7931D" />
          <Stop offset={1} stopColor="#F74923" />
        </LinearGradient>
      ))}
    </Defs>
    <Circle cx={75} cy={75} r={72} fill="none" stroke="url(#attention-ring)" strokeWidth={6} />
    <Path d={disc} fillRule="evenodd" fill="url(#attention-disc)" />
  </Svg>
);
