import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { View } from 'react-native';
import { useMetrics } from '@/app/analytics/metrics';
import { Button } from '@/app/components/buttons/Button';
import { TovemaPressable } from '@/app/components/buttons/TovemaPressable';
import { StickyHeader } from '@/app/components/headers/StickyHeader';
import { Illustration } from '@/app/components/illustrations/Illustration';
import { ScreenContainer } from '@/app/components/screen/ScreenContainer';
import { ScreenScrollContainer } from '@/app/components/screen/ScreenScrollContainer';
import { useScreenSize } from '@/app/components/screen/useScreenSize';
import { Text } from '@/app/components/text/Text';
import { useTheme } from '@/app/components/theme/ThemeProvider';
import { useText } from '@/app/i18n/texts';
import { usePermissions } from '@/domains/device';

const page = 'app.festivities.birthday.micPermission';
/** Height by width of the picture. */
const SHAPE = 64 / 75;

/** Asks for the microphone that the candles are blown out with. It works without, too. */
export function MicPermission() {
  const text = useText();
  const { colors, space } = useTheme();
  const { width } = useScreenSize();
  const navigation = useNavigation();
  const { logEvent } = useMetrics();
  const { getMicrophonePermission, requestMicrophonePermission } = usePermissions();

  useEffect(
    () => logEvent('BirthdayCurrentStep', { step: 4, screen_name: 'MicPermission' }),
    [logEvent],
  );

  const goOn = () => navigation.navigate('BirthdayCake');
  const ask = async () => {
    // A guest who comes back from the settings is not sent there again.
    if ((await getMicrophonePermission()) || (await requestMicrophonePermission())) goOn();
  };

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
          {text(`${page}.title`)}
        </Text>
        <Text color="dark" style={{ marginBottom: space.l }}>
          {text(`${page}.text`)}
        </Text>
        <Text color="dark" size="s" style={{ marginBottom: space.xl }}>
          {text('app.festivities.birthday.micPermissions.subtext')}
        </Text>
        <Button onPress={ask}>
          <Button.Text>{text(`${page}.cta`)}</Button.Text>
        </Button>
        <TovemaPressable
          role="link"
          hitSlop={10}
          onPress={goOn}
          style={{ alignSelf: 'center', marginTop: space.m }}
        >
          <Text color="gray" bold>
            {text(`${page}.ctaAlt`)}
          </Text>
        </TovemaPressable>
      </ScreenScrollContainer>
    </ScreenContainer>
  );
}
