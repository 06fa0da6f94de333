import { View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { useAppStoreLink, useAppUpdateAvailable } from '@/core/appVersion';
import { useText } from '@/i18n/texts';
import { buildNumber, setting, version } from '@/platform/build';
import { links } from '@/platform/links';
import { useUser } from '@/session/userContext';
import { TovemaPressable } from '@/ui/buttons/TovemaPressable';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/ThemeProvider';

/** Shows the version of the app, and whether the store has a newer one. */
export function VersionLine({ onPress }: { onPress: () => void }) {
  const text = useText();
  const { space } = useTheme();
  const { demoMode } = useUser();
  const { appUpdateAvailable, currentIsNewerThanStore } = useAppUpdateAvailable();
  const storePage = useAppStoreLink();
  const isProduction = setting('ENVIRONMENT') === 'production';

  return (
    <View
      testID="version-number"
      style={{
        flexDirection: 'row',
        flexWrap: 'wrap',
        justifyContent: 'space-between',
        gap: space.m,
      }}
    >
      <TovemaPressable activeOpacity={0.8} hitSlop={12} onPress={onPress}>
        <Text color="gray">
          {`v.${buildNumber} (${version})`}
          {!isProduction && ' - Acceptance version'}
          {demoMode && ' - DEMO mode'}
        </Text>
      </TovemaPressable>
      {(appUpdateAvailable || currentIsNewerThanStore) && (
        <Animated.View entering={FadeIn} exiting={FadeOut}>
          {appUpdateAvailable ? (
            <TovemaPressable role="link" hitSlop={12} onPress={() => links.open(storePage)}>
              <Text color="tertiary">{text('app.profile.updateAvailable')}</Text>
            </TovemaPressable>
          ) : (
            <Text color="gray">Pre-release version</Text>
          )}
        </Animated.View>
      )}
    </View>
  );
}
