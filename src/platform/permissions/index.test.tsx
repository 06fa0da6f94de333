import { Alert, NativeModules, Platform } from 'react-native';
import { checkMultiple, requestMultiple } from 'react-native-permissions';
import { permissions } from '.';

jest.mock('react-native-permissions', () => ({
  ...jest.requireActual('react-native-permissions/mock'),
  checkMultiple: jest.fn(),
  requestMultiple: jest.fn(),
}));

/**
 * `request` must not ask iOS about a blocked permission, because iOS responds slowly. The app would
 * then assume that a prompt was shown, and wouldn’t open the settings.
 */
test('doesn’t request a permission on iOS when the guest has blocked it', async () => {
  expect(Platform.OS).toBe('ios');
  const name = 'ios.permission.LOCATION_ALWAYS';
  jest.mocked(checkMultiple).mockResolvedValue({ [name]: 'blocked' } as never);
  expect(await permissions.request('backgroundLocation')).toBe('blocked');
  expect(requestMultiple).not.toHaveBeenCalled();

  jest.mocked(checkMultiple).mockResolvedValue({ [name]: 'denied' } as never);
  jest.mocked(requestMultiple).mockResolvedValue({ [name]: 'granted' } as never);
  expect(await permissions.request('backgroundLocation')).toBe('granted');
});

test('treats `location` as denied when only the approximate location is granted', async () => {
  jest.mocked(checkMultiple).mockResolvedValue({ fine: 'denied', coarse: 'granted' } as never);
  expect(await permissions.check('location')).toBe('denied');
});

test('prompts once when a permission is requested twice within half a second', async () => {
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

test('explains why the app needs a permission when an Android guest has refused it before', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  NativeModules.PermissionsAndroid = { shouldShowRequestPermissionRationale: async () => true };
  const explain = jest.spyOn(Alert, 'alert').mockImplementation();
  jest.mocked(checkMultiple).mockResolvedValue({ it: 'denied' } as never);
  jest.mocked(requestMultiple).mockResolvedValue({ it: 'granted' } as never);
  const words = {
    title: 'Bluetooth',
    message: 'It opens doors',
    buttonNegative: 'No',
    buttonPositive: 'Yes',
  };
  for (const [answer, expected] of [
    ['No', 'denied'],
    ['Yes', 'granted'],
  ]) {
    const asked = permissions.request('microphone', words);
    await new Promise(jest.requireActual('node:timers').setImmediate);
    const [title, message, buttons] = explain.mock.lastCall ?? [];
    expect([title, message]).toEqual(['Bluetooth', 'It opens doors']);
    buttons?.find(({ text }) => text === answer)?.onPress?.();
    expect(await asked).toBe(expected);
  }
});
