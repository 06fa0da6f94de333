import { createElement, type FunctionComponent, type ReactElement, type ReactNode } from 'react';
import {
  Dimensions,
  type GestureResponderEvent,
  type LayoutChangeEvent,
  Platform,
  StyleSheet,
} from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { MetricsContextProvider } from '@/analytics/metrics';
import { MapProvider } from '@/core/mapState';
import { openPopupOverlay } from '@/core/navigation';
import { ReactQueryProvider } from '@/data/queryClient';
import { BookingsOnboardingProvider } from '@/domains/bookings';
import { NotificationProvider } from '@/domains/device';
import { FestivityProvider, SoundProvider } from '@/domains/festivity';
import {
  DoorsProvider,
  LockAccessTimesProvider,
  SaltoContextProvider,
  useSaltoUpdater,
} from '@/domains/key';
import { GuideProvider } from '@/domains/park';
import { CartProvider } from '@/domains/shop';
import { CleaningChecklistProvider, ConfirmedCampingSpotsProvider } from '@/domains/stay';
import { CultureProvider } from '@/i18n/CultureProvider';
import { touched } from '@/platform/firstScreen';
import { GestureRootView } from '@/platform/gestureRoot';
import { TestSettingsProvider, useTestSettings } from '@/records/demo/testSettings';
import { MetaReservationProvider } from '@/records/MetaReservationProvider';
import { ParkProvider } from '@/records/ParkProvider';
import { UserContextProvider } from '@/session/userContext';
import { IllustrationsProvider } from '@/ui/illustrations/Illustration';
import { ImageCacheProvider } from '@/ui/images/ImageCacheProvider';
import { NoInternet } from '@/ui/popup/notices';
import { PopupProvider } from '@/ui/popup/PopupProvider';
import { androidHeightAtom } from '@/ui/screen/useScreenSize';
import { BottomSheetProvider } from '@/ui/sheet/BottomSheetProvider';
import { AppearanceProvider } from '@/ui/theme/appearance';
import { ThemeProvider } from '@/ui/theme/ThemeProvider';
import { ErrorBoundary } from './navigation/ErrorBoundary';
import { DeeplinkProvider, NavigationProvider } from './navigation/NavigationProvider';

interface Props {
  children: ReactNode;
}

/**
 * Size of the window and its safe area at the start. Browsers report the safe area only after the
 * first render, so its insets are 0 until then.
 */
const windowMetrics = initialWindowMetrics ?? {
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
  frame: { x: 0, y: 0, ...Dimensions.get('window') },
};

/**
 * Provides the safe area with initial values. Without them, the library would render nothing until
 * it has measured the insets.
 */
const SafeArea = ({ children }: Props) => (
  <SafeAreaProvider initialMetrics={windowMetrics}>{children}</SafeAreaProvider>
);

/**
 * Stores the height of the layout on Android, because the height that Android reports for the
 * window can include system bars.
 */
function measure({ nativeEvent }: LayoutChangeEvent) {
  const { height } = nativeEvent.layout;
  if (Platform.OS !== 'ios' && height > 0) androidHeightAtom.set(height);
}

function noticeTouch({ nativeEvent }: GestureResponderEvent) {
  const { pageX, pageY } = nativeEvent;
  touched({ pageX, pageY });
  return false;
}

const GestureRoot = ({ children }: Props) => (
  <GestureRootView
    style={StyleSheet.absoluteFill}
    onLayout={measure}
    onStartShouldSetResponderCapture={noticeTouch}
  >
    {children}
  </GestureRootView>
);

const notifyOffline = (kind: 'query' | 'mutation') => openPopupOverlay(<NoInternet kind={kind} />);

function QueryClient({ children }: Props) {
  const { enableMutations } = useTestSettings();
  return (
    <ReactQueryProvider enableMutations={enableMutations} notifyOffline={notifyOffline}>
      {children}
    </ReactQueryProvider>
  );
}

function SharedBookings({ children }: Props) {
  const { removeKey } = useSaltoUpdater();
  return <MetaReservationProvider removeKey={removeKey}>{children}</MetaReservationProvider>;
}

type Provider = FunctionComponent<Props>;

/**
 * All providers, from the outermost to the innermost. A provider can use only those before it in
 * this list. The main brand's light theme applies to everything outside `ThemeProvider`.
 */
export const providers: Provider[] = [
  SafeArea,
  GestureRoot,
  CultureProvider, // renders nothing until the texts are loaded
  TestSettingsProvider,
  UserContextProvider,
  QueryClient,
  ErrorBoundary, // deletes cached responses that keep the app from starting
  ParkProvider, // the next providers load data in a language of the selected park
  AppearanceProvider,
  FestivityProvider,
  ThemeProvider,
  MapProvider,
  PopupProvider,
  SaltoContextProvider,
  SharedBookings,
  DoorsProvider,
  LockAccessTimesProvider,
  DeeplinkProvider,
  NotificationProvider,
  CartProvider,
  CleaningChecklistProvider,
  ConfirmedCampingSpotsProvider,
  MetricsContextProvider,
  ImageCacheProvider,
  GuideProvider,
  NavigationProvider,
  BottomSheetProvider,
  BookingsOnboardingProvider,
  IllustrationsProvider,
  SoundProvider,
];

export const Providers = ({ children }: Props) =>
  providers.reduceRight<ReactNode>(
    (inner, Provider): ReactElement => createElement(Provider, null, inner),
    children,
  );
