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

test('two quick taps ask once, and the same answer holds for both; a later one asks again', async () => {
  jest.useFakeTimers();
  const name = 'ios.permission.MICROPHONE';
  jest.mocked(requestMultiple).mockClear();
  jest.mocked(checkMultiple).mockResolvedValue({ [name]: 'denied' } as never);
  jest.mocked(requestMultiple).mockResolvedValueOnce({ [name]: 'granted' } as never);
  const taps = [permissions.request('microphone'), permissions.request('microphone')];
  expect(await Promise.all(taps)).toEqual(['granted', 'granted']);
  expect(requestMultiple).toHaveBeenCalledTimes(1);

  jest.advanceTimersByTime(1000);
  await permissions.request('microphone');
  expect(requestMultiple).toHaveBeenCalledTimes(2);
});
