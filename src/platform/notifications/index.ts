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

// Also while the app is open.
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
    // An iPhone would fail.
    if ((await permissions.check('notifications')) !== 'granted') return;
    await scheduleNotificationAsync({ content: { title, body }, trigger: { channelId } });
  },
  async getPushToken() {
    if (!isLinked) return '';
    // The kit stops an app without a native half of it.
    const kit: typeof import('@react-native-firebase/messaging') = require('@react-native-firebase/messaging');
    return kit.getToken(kit.getMessaging());
  },
};
