import * as SplashScreen from 'expo-splash-screen';
import { isLinked } from '../operatorServices';

/** A push notice shows by itself. Its kit wants to hear so while the app's code is loaded. */
function receivePushNotices() {
  const kit: typeof import('@react-native-firebase/messaging') = require('@react-native-firebase/messaging');
  kit.setBackgroundMessageHandler(kit.getMessaging(), async () => {});
}

/**
 * Keeps the splash image until `splash.hide` is called. Otherwise it would disappear before the
 * first screen is rendered. The system starts the registered component itself.
 */
export function start(_name: string) {
  void SplashScreen.preventAutoHideAsync();
  SplashScreen.setOptions({ fade: true, duration: 100 });
  if (isLinked) receivePushNotices();
}
