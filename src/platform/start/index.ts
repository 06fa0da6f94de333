import * as SplashScreen from 'expo-splash-screen';
import { isAndroid } from '../build';
import { notifications } from '../notifications';
import { isLinked } from '../operatorServices';

/**
 * Id of the notification channel for push notifications that don’t name a channel. Firebase uses
 * the same id.
 */
const DEFAULT_CHANNEL = 'fcm_fallback_notification_channel';

/**
 * Shows push notifications while the app is open on Android, because the system doesn’t show them
 * then. Firebase passes them to the app instead.
 */
function receivePushNotifications() {
  const sdk: typeof import('@react-native-firebase/messaging') = require('@react-native-firebase/messaging');
  const messaging = sdk.getMessaging();
  // Firebase logs a warning if this handler is still missing after the app’s code has been loaded.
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
 * Keeps the splash image visible until `splash.hide` is called. Only the web build uses `_name`,
 * the name of the root component. On a phone, the system starts the root component itself.
 */
export function start(_name: string) {
  void SplashScreen.preventAutoHideAsync();
  SplashScreen.setOptions({ fade: true, duration: 100 });
  if (isLinked) receivePushNotifications();
}
