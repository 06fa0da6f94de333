import { renderHook } from '@testing-library/react-native';
import { permissions } from '@/platform/permissions';
import { usePermissions } from './permissions';

jest.mock('@/platform/permissions', () => ({
  permissions: { request: jest.fn(), openSettings: jest.fn() },
}));

afterEach(() => jest.useRealTimers());

test.each([
  ['the permission was granted before', 'granted', 20, 1],
  ['the permission was denied permanently', 'blocked', 20, 1],
  ['the guest denies the permission in a prompt', 'blocked', 900, 0],
] as const)(
  'requesting a permission opens the settings only if the phone shows no prompt: %s',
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
