import { Platform } from 'react-native';
import { checkMultiple, requestMultiple } from 'react-native-permissions';
import { permissions } from '.';

jest.mock('react-native-permissions', () => ({
  ...jest.requireActual('react-native-permissions/mock'),
  checkMultiple: jest.fn(),
  requestMultiple: jest.fn(),
}));

/** Its request would take as long as a quick guest, whom nobody sends on to the settings. */
test('an iPhone that asks no more is not asked', async () => {
  expect(Platform.OS).toBe('ios');
  const name = 'ios.permission.LOCATION_ALWAYS';
  jest.mocked(checkMultiple).mockResolvedValue({ [name]: 'blocked' } as never);
  expect(await permissions.request('backgroundLocation')).toBe('blocked');
  expect(requestMultiple).not.toHaveBeenCalled();

  jest.mocked(checkMultiple).mockResolvedValue({ [name]: 'denied' } as never);
  jest.mocked(requestMultiple).mockResolvedValue({ [name]: 'granted' } as never);
  expect(await permissions.request('backgroundLocation')).toBe('granted');
});
