import { renderHook } from '@testing-library/react-native';
import { notifications } from '@/platform/notifications';
import { useNotifications } from './notifications';

test('Android gets the channel of the arrival’s notices: it shows none without', async () => {
  const create = jest.spyOn(notifications, 'createChannel');
  await renderHook(useNotifications);
  expect(create.mock.calls).toMatchObject([[{ id: 'geofence', sound: 'bird.wav' }]]);
});
