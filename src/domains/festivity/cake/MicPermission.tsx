/*
 * Shows the step before the cake, where the guest can allow the microphone or go on without it.
 * The button and the link below it both lead to the cake, but the button does so only once access
 * is granted. The close button leaves for the tabs instead.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { View } from 'react-native';
import { useMetrics } from '@/analytics/metrics';
import { usePermissions } from '@/domains/device';
import { useText } from '@/i18n/texts';
import { Button } from '@/ui/buttons/Button';
import { TovemaPressable } from '@/ui/buttons/TovemaPressable';
import { StickyHeader } from '@/ui/headers/StickyHeader';
import { Illustration } from '@/ui/illustrations/Illustration';
import { ScreenContainer } from '@/ui/screen/ScreenContainer';
import { ScreenScrollContainer } from '@/ui/screen/ScreenScrollContainer';
import { useScreenSize } from '@/ui/screen/useScreenSize';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/ThemeProvider';

/** Ratio of the image's height to its width. */
const SHAPE = 64 / 75;

/**
 * Asks the guest for access to the microphone, because the guest can then blow out the candles. The
 * game also works without the microphone.
 */
export function MicPermission() {
  const text = useText();
  const { colors, space } = useTheme();
  const { width } = useScreenSize();
  const navigation = useNavigation();
  const { logEvent } = useMetrics();
  const { getMicrophonePermission, requestMicrophonePermission } = usePermissions();

  // Logs the step when the screen appears, and again only if `logEvent` itself changes.
  useEffect(
    () => logEvent('BirthdayCurrentStep', { step: 4, screen_name: 'MicPermission' }),
    [logEvent],
  );

  // Shared by both ways forward, so that the game opens in the same way with or without the
  // microphone.
  const goOn = () => navigation.navigate('BirthdayCake');
  // The request is made only if the first check finds no access, because `||` stops at the first
  // true result. After a refusal nothing navigates: the guest stays here, and can still use the
  // link.
  const ask = async () => {
    // The access may already be granted, because the guest can also allow it in the phone’s
    // settings.
    if ((await getMicrophonePermission()) || (await requestMicrophonePermission())) goOn();
  };

  // The height of the picture follows from the width that remains between the margins. That width
  // is limited to 500, so the picture is at most about 427 points high, even on a tablet.
  return (
    <ScreenContainer style={{ backgroundColor: colors.white }}>
      <StickyHeader showClose onClose={() => navigation.navigate('BottomTabs')} />
      <ScreenScrollContainer topPadding={false}>
        <View
          style={{
            height: SHAPE * Math.min(width - 2 * space.l, 500),
            marginVertical: space.xl,
          }}
        >
          <Illustration illustration="microphone" />
        </View>
        <Text type="title" size="xl" bold role="heading" style={{ marginBottom: space.l }}>
          {text('app.festivities.birthday.micPermission.title')}
        </Text>
        <Text color="dark" style={{ marginBottom: space.l }}>
          {text('app.festivities.birthday.micPermission.text')}
        </Text>
        <Text color="dark" size="s" style={{ marginBottom: space.xl }}>
          {text('app.festivities.birthday.micPermissions.subtext')}
        </Text>
        <Button onPress={ask}>
          <Button.Text>{text('app.festivities.birthday.micPermission.cta')}</Button.Text>
        </Button>
        <TovemaPressable
          role="link"
          hitSlop={10}
          onPress={goOn}
          style={{ alignSelf: 'center', marginTop: space.m }}
        >
          <Text color="gray" bold>
            {text('app.festivities.birthday.micPermission.ctaAlt')}
          </Text>
        </TovemaPressable>
      </ScreenScrollContainer>
    </ScreenContainer>
  );
}
