import { renderHook } from '@testing-library/react-native';
import { notifications } from '@/platform/notifications';
import { permissions } from '@/platform/permissions';
import { useNotifications } from './notifications';

test('prompts for the permission to show notifications, and creates Android’s notification channel', async () => {
  const request = jest.spyOn(permissions, 'request');
  const create = jest.spyOn(notifications, 'createChannel');
  await renderHook(useNotifications);
  expect(request.mock.calls).toEqual([['notifications']]);
  expect(create.mock.calls).toMatchObject([[{ id: 'geofence', sound: 'bird.wav' }]]);
});
