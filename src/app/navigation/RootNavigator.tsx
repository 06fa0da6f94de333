import { Platform } from 'react-native';
import { FeedbackConfirmation, ReAuthenticate, useProfileScreens } from '@/domains/account';
import { FormConfirmation, useActivitiesScreens } from '@/domains/activities';
import { useReservationScreens } from '@/domains/bookings';
import { Compass, CoordinateViewMap, MyMasonryList } from '@/domains/debug';
import {
  BookingsOnboarding,
  NotificationDetail,
  Notifications,
  Onboarding,
} from '@/domains/device';
import {
  BirthdayCake,
  BirthdayCelebration,
  EggAdded,
  EggsConfirmationScreen,
  MakeAWishConfirmation,
  MakeAWishResult,
  MicPermission,
  WishingTree,
} from '@/domains/festivity';
import { KeyScreen, useKeyScreens } from '@/domains/key';
import { InteractiveMapWrapper } from '@/domains/maps';
import {
  ParksMap,
  useAtTheParkScreens,
  useGuidesScreens,
  useInTheRegionScreens,
} from '@/domains/park';
import { useFoodAndDrinksScreens } from '@/domains/shop';
import { CheckinConfirmation, CheckoutNowConfirmation } from '@/domains/stay';
import { PopupOverlay } from '../components/popup/PopupOverlay';
import { useTheme } from '../components/theme/ThemeProvider';
import { RootStack } from '../core/navigation';
import { useDeviceInfo } from '../core/useDeviceInfo';
import { useUser } from '../session/userContext';
import { AppBlocked } from './AppBlocked';
import { AppDeprecated } from './AppDeprecated';
import { BottomTabs } from './BottomTabs';
import { rootRouter } from './rootRouter';
import { frameScreen } from './ScreenFrame';

/**
 * The signs in the status bar. On iOS each full screen has its own say, and nothing that it draws
 * has any; elsewhere `SystemBars` settles it.
 */
const signs = (statusBarStyle: 'auto' | 'light') =>
  Platform.OS === 'ios' ? { statusBarStyle } : undefined;

/** An overlay lets the screen beneath it shine through. */
const overlay = (animation: 'fade' | 'none', backgroundColor: string) =>
  ({ presentation: 'transparentModal', animation, contentStyle: { backgroundColor } }) as const;

/** The one stack of full screens. */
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
      {useReservationScreens(RootStack)}
      {useAtTheParkScreens(RootStack)}
      {useActivitiesScreens(RootStack)}
      {useInTheRegionScreens(RootStack)}
      {useGuidesScreens(RootStack)}
      {useFoodAndDrinksScreens(RootStack)}
      {useProfileScreens(RootStack)}
      {useKeyScreens(RootStack)}
      <RootStack.Screen name="Notifications" component={Notifications} />
      <RootStack.Screen name="NotificationDetail" component={NotificationDetail} />
      <RootStack.Screen name="AppBlocked" component={AppBlocked} />
      <RootStack.Screen name="ParksMap" component={ParksMap} />
      <RootStack.Screen name="AppDeprecated" component={AppDeprecated} />
      <RootStack.Screen name="FeedbackConfirmation" component={FeedbackConfirmation} />
      <RootStack.Screen name="CheckoutNowConfirmation" component={CheckoutNowConfirmation} />
      <RootStack.Screen name="CheckinConfirmation" component={CheckinConfirmation} />
      <RootStack.Screen name="EggsConfirmation" component={EggsConfirmationScreen} />
      <RootStack.Screen name="WishingTree" component={WishingTree} />
      <RootStack.Screen name="MakeAWishConfirmation" component={MakeAWishConfirmation} />
      <RootStack.Screen name="MakeAWishResult" component={MakeAWishResult} />
      <RootStack.Screen name="BirthdayCake" component={BirthdayCake} />
      <RootStack.Screen name="BirthdayCelebration" component={BirthdayCelebration} />
      <RootStack.Screen name="MicPermission" component={MicPermission} />
      <RootStack.Screen name="KeyScreenPage" component={KeyScreen} />
      <RootStack.Screen name="MasonryTest" component={MyMasonryList} />
      <RootStack.Screen name="InteractiveMapLibre" component={InteractiveMapWrapper} />
      <RootStack.Screen name="CoordinateViewMap" component={CoordinateViewMap} />
      <RootStack.Screen
        name="Compass"
        component={Compass}
        options={overlay('fade', 'rgba(0,0,0,0.7)')}
      />
      <RootStack.Screen
        name="PopupOverlay"
        component={PopupOverlay}
        options={overlay('none', 'transparent')}
      />
      <RootStack.Screen
        name="EggAddedOverlay"
        component={EggAdded}
        options={overlay('fade', 'rgba(33, 33, 35, 0.9)')}
      />
      <RootStack.Screen name="FormConfirmation" component={FormConfirmation} />
      <RootStack.Screen name="ReAuthenticate" component={ReAuthenticate} />
      <RootStack.Screen name="BookingsOnboarding" component={BookingsOnboarding} />
    </RootStack.Navigator>
  );
}
