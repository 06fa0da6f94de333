import * as SplashScreen from 'expo-splash-screen';
import { isLinked } from '../operatorServices';

/** A push notice shows by itself. Its kit wants to hear so while the app's code is loaded. */
function receivePushNotices() {
  const kit: typeof import('@react-native-firebase/messaging') = require('@react-native-firebase/messaging');
  kit.setBackgroundMessageHandler(kit.getMessaging(), async () => {});
}

/**
 * A phone starts the registered component by itself, behind the splash picture. Without these
 * calls the picture would go with the first view, which is empty.
 */
export function start(_name: string) {
  void SplashScreen.preventAutoHideAsync();
  SplashScreen.setOptions({ fade: true, duration: 100 });
  if (isLinked) receivePushNotices();
}
