import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { useText } from '@/i18n/texts';
import { TokenManager } from '@/session/tokenManager';
import { Button } from '@/ui/buttons/Button';
import { StickyHeader } from '@/ui/headers/StickyHeader';
import { Illustration } from '@/ui/illustrations/Illustration';
import { Column } from '@/ui/screen/Column';
import { ScreenContainer } from '@/ui/screen/ScreenContainer';
import { ScreenScrollContainer } from '@/ui/screen/ScreenScrollContainer';
import { useScreenSize } from '@/ui/screen/useScreenSize';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { Login } from '../components/signIn/Login';
import { useGetProfile } from '../data/profile';

function LockSvg() {
  const { width } = useScreenSize();
  const size = Math.min(350, 0.7 * width);
  return (
    <View style={{ width: size, height: size, alignSelf: 'center' }}>
      <Illustration illustration="experience" />
    </View>
  );
}

/**
 * Lets the guest sign in again after the sign-in has expired. Requests that are waiting for a new
 * token continue afterwards.
 */
export function ReAuthenticate() {
  const { colors, space } = useTheme();
  const text = useText();
  const navigation = useNavigation();
  const { data: profile } = useGetProfile();
  const hasAddress = Boolean(profile?.emailAddress);
  const [isReady, setIsReady] = useState(false);
  const [isDone, setIsDone] = useState(false);
  // True if the guest had a token when the screen opened. Without a token, for example after an
  // update from an old version, the screen shows different texts. The value never changes, so that
  // the texts stay the same after the sign-in.
  const [hadToken] = useState(() => TokenManager.hasToken());

  return (
    <ScreenContainer>
      <StickyHeader
        title={text(
          hadToken ? 'app.login.reAuthenticate.expired' : 'app.login.reAuthenticate.migration',
        )}
        showClose
        navigation={navigation}
      />
      <ScreenScrollContainer
        topPadding={false}
        keyboardShouldPersistTaps="handled"
        style={{ backgroundColor: colors.white }}
        contentContainerStyle={{ paddingHorizontal: 0 }}
      >
        <LockSvg />
        {isDone ? (
          <Column>
            <Animated.View entering={FadeIn} style={{ margin: space.l, gap: space.xl }}>
              <Text type="title" size="l" bold center role="heading">
                {text('app.login.reAuthenticate.success')}
              </Text>
              <Button style={{ backgroundColor: colors.secondary }} onPress={navigation.goBack}>
                <Button.Text color="white">{text('app.login.reAuthenticate.goBack')}</Button.Text>
              </Button>
            </Animated.View>
          </Column>
        ) : (
          <>
            {isReady && (
              <Animated.View entering={FadeIn} style={{ marginHorizontal: space.l }}>
                <Text center>
                  {text(
                    hadToken
                      ? 'app.login.reAuthenticate.expired.text'
                      : 'app.login.reAuthenticate.migration.text',
                  )}
                </Text>
              </Animated.View>
            )}
            <Login
              enableCreateAccount={false}
              fixedAccountEmail={hasAddress}
              requestNewDigitalKeyOnLoginSuccess={!hasAddress}
              showLoader
              loginOnly
              onReady={() => setIsReady(true)}
              onComplete={async () => {
                await TokenManager.onReAuthenticate();
                setIsDone(true);
              }}
            />
          </>
        )}
      </ScreenScrollContainer>
    </ScreenContainer>
  );
}
