import * as SplashScreen from 'expo-splash-screen';
import { isAndroid } from '../build';
import { notifications } from '../notifications';
import { isLinked } from '../operatorServices';

/** Channel that Firebase uses for push notifications that name none. */
const DEFAULT_CHANNEL = 'fcm_fallback_notification_channel';

/**
 * Shows push notifications while the app is open on Android, because Firebase only passes them to the
 * app there. In all other cases the system shows them.
 */
function receivePushNotifications() {
  const sdk: typeof import('@react-native-firebase/messaging') = require('@react-native-firebase/messaging');
  const messaging = sdk.getMessaging();
  // Firebase logs a warning if this handler isn't set while the app's code is loaded.
  sdk.setBackgroundMessageHandler(messaging, async () => {});
  if (!isAndroid) return;
  sdk.onMessage(messaging, ({ notification }) => {
    if (!notification) return;
    const { title = '', body = '', android } = notification;
    const channelId = android?.channelId ?? DEFAULT_CHANNEL;
    notifications.post({ title, body, channelId }).catch(console.log);
  });
}

/**
 * Keeps the splash image until `splash.hide` is called. Otherwise it would disappear before the
 * first screen is rendered. The system starts the registered component itself.
 */
export function start(_name: string) {
  void SplashScreen.preventAutoHideAsync();
  SplashScreen.setOptions({ fade: true, duration: 100 });
  if (isLinked) receivePushNotifications();
}
