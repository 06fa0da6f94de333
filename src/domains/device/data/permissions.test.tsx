import { renderHook } from '@testing-library/react-native';
import { permissions } from '@/platform/permissions';
import { usePermissions } from './permissions';

jest.mock('@/platform/permissions', () => ({
  permissions: { request: jest.fn(), openSettings: jest.fn() },
}));

afterEach(() => jest.useRealTimers());

test.each([
  ['at once, as it was granted before', 'granted', 20, 1],
  ['at once, as it may not be asked again', 'blocked', 20, 1],
  ['after the guest has refused', 'blocked', 900, 0],
] as const)('a phone that answers %s', async (_, answer, milliseconds, settings) => {
  jest.useFakeTimers();
  jest.mocked(permissions.openSettings).mockClear();
  jest.mocked(permissions.request).mockImplementation(async () => {
    jest.advanceTimersByTime(milliseconds);
    return answer;
  });
  const { result } = await renderHook(usePermissions);
  expect(await result.current.requestMicrophonePermission()).toBe(answer === 'granted');
  expect(permissions.openSettings).toHaveBeenCalledTimes(settings);
});
