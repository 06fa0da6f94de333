import { Platform } from 'react-native';
import { RootStack } from '@/core/navigation';
import type { RouteName } from '@/core/routes';
import { overlay, type ScreenGroup, screenGroup } from '@/core/screenGroup';
import { useDeviceInfo } from '@/core/useDeviceInfo';
import { useProfileScreens } from '@/domains/account';
import { useActivitiesScreens } from '@/domains/activities';
import { useReservationScreens } from '@/domains/bookings';
import { useDebugScreens } from '@/domains/debug';
import { Onboarding, useDeviceScreens } from '@/domains/device';
import { useFestivityScreens } from '@/domains/festivity';
import { useKeyScreens } from '@/domains/key';
import { useMapScreens } from '@/domains/maps';
import { useParkScreens } from '@/domains/park';
import { useFoodAndDrinksScreens } from '@/domains/shop';
import { useStayScreens } from '@/domains/stay';
import { useUser } from '@/session/userContext';
import { PopupOverlay } from '@/ui/popup/PopupOverlay';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { AppBlocked } from './AppBlocked';
import { AppDeprecated } from './AppDeprecated';
import { BottomTabs } from './BottomTabs';
import { rootRouter } from './rootRouter';
import { frameScreen } from './ScreenFrame';

/**
 * Returns the navigator's option for the colour of the status bar's icons on iOS. It overrides any
 * colour that a screen sets. On Android, `SystemBars` sets the colour.
 */
const signs = (statusBarStyle: 'auto' | 'light') =>
  Platform.OS === 'ios' ? { statusBarStyle } : undefined;

const useAppScreens = screenGroup({
  AppBlocked,
  AppDeprecated,
  PopupOverlay: { component: PopupOverlay, options: overlay('none', 'transparent') },
});

const groups = [
  useReservationScreens,
  useStayScreens,
  useParkScreens,
  useActivitiesScreens,
  useFoodAndDrinksScreens,
  useProfileScreens,
  useKeyScreens,
  useMapScreens,
  useDeviceScreens,
  useFestivityScreens,
  useDebugScreens,
  useAppScreens,
];

type NamesOf<Group> = Group extends ScreenGroup<infer Name> ? Name : never;
type Drawn = NamesOf<(typeof groups)[number]> | 'Onboarding' | 'BottomTabs';
/** Causes a compiler error if a route has no screen. */
({}) satisfies Record<Exclude<RouteName, Drawn>, never>;

/** Contains the tabs or the onboarding, and all full screens that can open above them. */
export function RootNavigator() {
  const { userState } = useUser();
  const { colors } = useTheme();
  const { isTablet } = useDeviceInfo();

  return (
    <RootStack.Navigator
      UNSTABLE_router={rootRouter}
      screenLayout={frameScreen}
      screenOptions={{
        ...signs('light'),
        headerShown: false,
        orientation: isTablet ? 'default' : 'portrait_up',
        presentation: 'fullScreenModal',
        contentStyle: { backgroundColor: colors.canvas, overflow: 'hidden' },
      }}
    >
      {userState === 'newUser' ? (
        <RootStack.Screen name="Onboarding" component={Onboarding} options={signs('auto')} />
      ) : (
        <RootStack.Screen
          name="BottomTabs"
          component={BottomTabs}
          options={{ animation: 'fade' }}
        />
      )}
      {groups.map(group => (
        <RootStack.Group key={group.names[0]}>{group(RootStack)}</RootStack.Group>
      ))}
    </RootStack.Navigator>
  );
}
