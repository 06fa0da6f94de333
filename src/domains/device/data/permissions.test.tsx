import { renderHook } from '@testing-library/react-native';
import { permissions } from '@/platform/permissions';
import { usePermissions } from './permissions';

jest.mock('@/platform/permissions', () => ({
  permissions: { request: jest.fn(), openSettings: jest.fn() },
}));

afterEach(() => jest.useRealTimers());

test.each([
  ['it was granted before', 'granted', 20, 1],
  ['it was denied for good', 'blocked', 20, 1],
  ['the guest denies it now', 'blocked', 900, 0],
] as const)(
  'opens the settings only if the phone responds without showing a prompt: %s',
  async (_, answer, milliseconds, settings) => {
    jest.useFakeTimers();
    jest.mocked(permissions.openSettings).mockClear();
    jest.mocked(permissions.request).mockImplementation(async () => {
      jest.advanceTimersByTime(milliseconds);
      return answer;
    });
    const { result } = await renderHook(usePermissions);
    expect(await result.current.requestMicrophonePermission()).toBe(answer === 'granted');
    expect(permissions.openSettings).toHaveBeenCalledTimes(settings);
  },
);
