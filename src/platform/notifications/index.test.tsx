import { scheduleNotificationAsync } from 'expo-notifications';
import { checkNotifications } from 'react-native-permissions';
import { notifications } from '.';

jest.mock('expo-notifications', () => ({
  setNotificationHandler() {},
  scheduleNotificationAsync: jest.fn(),
}));
jest.mock('react-native-permissions', () => ({
  ...jest.requireActual('react-native-permissions/mock'),
  checkNotifications: jest.fn(),
}));

const welcome = { title: 'Welcome', body: 'Remember to check in.', channelId: 'geofence' };

/**
 * `post` must not reject when the guest has refused notifications. If it rejected, the caller would
 * never mark the guest’s arrival as handled.
 */
test('`post` does nothing when the guest has refused notifications', async () => {
  jest.mocked(checkNotifications).mockResolvedValueOnce({ status: 'blocked', settings: {} });
  jest.mocked(scheduleNotificationAsync).mockRejectedValue(new Error('not allowed'));
  await notifications.post(welcome);

  jest.mocked(checkNotifications).mockResolvedValueOnce({ status: 'granted', settings: {} });
  await expect(notifications.post(welcome)).rejects.toThrow('not allowed');
});
