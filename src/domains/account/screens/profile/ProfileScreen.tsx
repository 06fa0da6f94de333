import { useFocusEffect, useScrollToTop } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { View } from 'react-native';
import type Animated from 'react-native-reanimated';
import { useAnimatedRef, useScrollOffset } from 'react-native-reanimated';
import { useMetrics } from '@/analytics/metrics';
import { useDeviceInfo } from '@/core/useDeviceInfo';
import { DebugMenu } from '@/domains/debug';
import { useText } from '@/i18n/texts';
import { useUser } from '@/session/userContext';
import { RelativeHeaderArea } from '@/ui/headers/RelativeHeaderArea';
import { StickyHeader } from '@/ui/headers/StickyHeader';
import { ListItems } from '@/ui/lists/ListItems';
import { ScreenContainer } from '@/ui/screen/ScreenContainer';
import { ScreenScrollContainer } from '@/ui/screen/ScreenScrollContainer';
import { useScreenSize } from '@/ui/screen/useScreenSize';
import type { BottomSheetConfig } from '@/ui/sheet/config';
import { useHat } from '@/ui/theme/festivities';
import { BOTTOM_TAB_BAR_HEIGHT_NO_INSET } from '@/ui/theme/scales';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { useGetProfile } from '../../data/profile';
import { FeedbackSheet } from './FeedbackSheet';
import { LogoutConfirmationSheet } from './LogoutConfirmationSheet';
import { useSettings } from './useSettings';
import { VersionLine } from './VersionLine';

/** Number of taps on the version that show the debug menu. */
const DEBUG_PRESSES = 5;

export function ProfileScreen({ loginSheetOptions }: { loginSheetOptions: BottomSheetConfig }) {
  const text = useText();
  const { space } = useTheme();
  const { isTablet } = useDeviceInfo();
  const { isLandscape } = useScreenSize();
  const { isLoggedIn } = useUser();
  const { data: profile } = useGetProfile();
  const { logScreenView } = useMetrics();
  const icon = `profile-active${useHat()}` as const;
  const settings = useSettings();
  const [presses, setPresses] = useState(0);
  const scroller = useAnimatedRef<Animated.ScrollView>();
  const scrollOffset = useScrollOffset(scroller);

  useFocusEffect(useCallback(() => logScreenView('Settings'), [logScreenView]));
  useScrollToTop(scroller);

  return (
    <ScreenContainer
      style={{ paddingLeft: isLandscape ? BOTTOM_TAB_BAR_HEIGHT_NO_INSET : undefined }}
    >
      <StickyHeader
        bigTitle
        main
        overscrollSurprise
        scrollOffset={scrollOffset}
        title={
          profile?.firstName ? `Hi ${profile.firstName}` : text('app.onboarding.language.title')
        }
      />
      <ScreenScrollContainer
        animated
        topPadding={false}
        forceBottomInset
        scrollRef={scroller}
        testID="profile-scroll"
      >
        <RelativeHeaderArea />
        <ListItems
          items={[
            isLoggedIn
              ? {
                  id: 'data',
                  icon,
                  title: text('app.headers.account'),
                  navigateTo: 'Account',
                  testId: 'my-data',
                }
              : {
                  id: 'login',
                  icon,
                  title: text('app.login.title'),
                  bottomSheet: loginSheetOptions,
                  testId: 'login',
                },
          ]}
        />
        <View style={isTablet && { flexDirection: 'row', gap: 2 * space.xl }}>
          <ListItems
            title={text('app.profile.settingsAndPreferences')}
            items={settings}
            style={isTablet && { flex: 1 }}
          />
          <ListItems
            title={text('app.profile.helpAndContact')}
            style={isTablet && { flex: 1 }}
            items={[
              {
                id: 'feedback',
                icon: 'report-damage',
                title: text('app.feedback.title1'),
                testId: 'feedback',
                bottomSheet: {
                  key: 'feedback',
                  title: text('app.feedback.title1'),
                  backgroundColor: 'canvas',
                  keyboardShouldPersistTaps: 'handled',
                  component: FeedbackSheet,
                },
              },
              {
                id: 'privacy-notice',
                icon: 'lock',
                title: text('app.profile.privacyNotice'),
                linkTo: text('app.settings.privacyUrl'),
                event: 'SettingsPrivacyNotice',
                testId: 'privacy',
              },
            ]}
          />
        </View>
        {isLoggedIn && (
          <ListItems
            items={[
              {
                id: 'logout',
                icon: 'logout',
                iconColor: 'attention',
                title: text('app.login.logout'),
                titleColor: 'attention',
                testId: 'logout',
                bottomSheet: {
                  key: 'logout',
                  title: text('app.login.logout.confirmation.title'),
                  component: () => <LogoutConfirmationSheet username={profile?.emailAddress} />,
                },
              },
            ]}
          />
        )}
        {presses >= DEBUG_PRESSES && (
          <ListItems
            items={[
              {
                id: 'debug',
                icon: 'placeholder',
                title: 'Debug menu',
                testId: 'debug-menu',
                bottomSheet: {
                  key: 'debug',
                  title: 'Debug menu',
                  component: DebugMenu,
                  disableScroll: true,
                  panHandleOnly: true,
                  fullHeight: true,
                },
              },
            ]}
          />
        )}
        <VersionLine onPress={() => setPresses(count => count + 1)} />
      </ScreenScrollContainer>
    </ScreenContainer>
  );
}
