import { act, renderHook } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { listen } from '@/platform/microphone';
import { permissions } from '@/platform/permissions';
import { useBlowing } from './useBlowing';

jest.mock('@/platform/microphone', () => ({ listen: jest.fn() }));
jest.mock('@/platform/permissions', () => ({ permissions: { check: jest.fn() } }));

const stop = jest.fn();
beforeEach(() => {
  jest.useFakeTimers();
  jest.mocked(listen).mockReset().mockReturnValue(stop);
  stop.mockReset();
});
afterEach(() => jest.useRealTimers());

const pass = (milliseconds: number) => act(async () => jest.advanceTimersByTime(milliseconds));

test('the microphone is on while the candles burn and the screen is open', async () => {
  jest.mocked(permissions.check).mockResolvedValue('granted');
  let tell = (_: AppStateStatus) => {};
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    tell = listener;
    return { remove() {} } as never;
  });
  const { unmount } = await renderHook(useBlowing);
  await pass(1000);
  expect(listen).not.toHaveBeenCalled();
  await pass(1500);
  expect(listen).toHaveBeenCalledTimes(1);
  // The microphone must be off while the app is in the background.
  await act(async () => tell('background'));
  expect(stop).toHaveBeenCalledTimes(1);
  await act(async () => tell('active'));
  expect(listen).toHaveBeenCalledTimes(2);
  await unmount();
  expect(stop).toHaveBeenCalledTimes(2);
});

test('the microphone stays off when the screen closes before the permission is known', async () => {
  const answer = Promise.withResolvers<'granted'>();
  jest.mocked(permissions.check).mockReturnValue(answer.promise);
  const { unmount } = await renderHook(useBlowing);
  await pass(3000);
  await unmount();
  answer.resolve('granted');
  await pass(3000);
  expect(listen).not.toHaveBeenCalled();
});

test('a breath blows out the candles within two seconds, but not before the game has started', async () => {
  jest.mocked(permissions.check).mockResolvedValue('granted');
  const { result } = await renderHook(useBlowing);
  await pass(2100);
  const loud = Array.from({ length: 100 }, () => 9000);
  await act(async () => jest.mocked(listen).mock.calls[0]?.[0](loud));
  await pass(300);
  expect(result.current.blowProgress.get()).toBe(0);
  await pass(1000);
  expect(result.current.isBurning).toBe(true);
  await pass(1000);
  expect(result.current.isBurning).toBe(false);
  expect(stop).toHaveBeenCalledTimes(1);
});

test('quick taps fill the bar continuously, and it empties after the last one', async () => {
  jest.mocked(permissions.check).mockResolvedValue('denied');
  const { result } = await renderHook(useBlowing);
  await pass(2600);
  const { blowProgress, tap } = result.current;
  let before = 0;
  for (let taps = 0; taps < 4; taps++) {
    await act(async () => tap());
    await pass(350);
    expect(blowProgress.get()).toBeGreaterThan(before);
    before = blowProgress.get();
  }
  await pass(1500);
  expect(blowProgress.get()).toBeLessThan(before);
  expect(result.current.isBurning).toBe(true);
});
