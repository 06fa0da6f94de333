import {
  AndroidImportance,
  scheduleNotificationAsync,
  setNotificationChannelAsync,
  setNotificationHandler,
} from 'expo-notifications';
import { isLinked } from '../operatorServices';
import { permissions } from '../permissions';
import type { Notifications } from './types';

export type { Channel } from './types';

// Shows notifications even while the app is open. By default, the system hides them then.
setNotificationHandler({
  handleNotification: async () => ({
    shouldShowBanner: true,
    shouldShowList: true,
    shouldPlaySound: true,
    shouldSetBadge: false,
  }),
});

export const notifications: Notifications = {
  async createChannel({ id, name, sound }) {
    await setNotificationChannelAsync(id, { name, sound, importance: AndroidImportance.HIGH });
  },
  async post({ title, body, channelId }) {
    // Does nothing without the permission to show notifications, because
    // `scheduleNotificationAsync` would reject on iOS.
    if ((await permissions.check('notifications')) !== 'granted') return;
    await scheduleNotificationAsync({ content: { title, body }, trigger: { channelId } });
  },
  async getPushToken() {
    if (!isLinked) return '';
    // Loads the Firebase library only here, because importing it crashes builds without Firebase.
    const kit: typeof import('@react-native-firebase/messaging') = require('@react-native-firebase/messaging');
    return kit.getToken(kit.getMessaging());
  },
};
