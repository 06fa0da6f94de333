import { act, renderHook } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { reachability } from '@/platform/reachability';
import { useRetry } from './useRetry';

test('useRetry limits the delay after many attempts and shortens it again after a success', async () => {
  jest.useFakeTimers();
  let tell = (_isOnline: boolean) => {};
  jest.spyOn(reachability, 'onChange').mockImplementation(listener => {
    tell = listener;
    return () => {};
  });
  const states = new Set<(state: AppStateStatus) => void>();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    states.add(listener);
    return { remove: () => states.delete(listener) } as never;
  });
  const again = jest.fn();
  const missing = { isMissing: true, isThere: false };
  const { rerender } = await renderHook((wanted: typeof missing) => useRetry(wanted, again), {
    initialProps: missing,
  });
  for (let time = 0; time < 25; time++) {
    tell(false);
    tell(true);
  }
  expect(again).toHaveBeenCalledTimes(25);
  // Returning to the app also starts a retry. On iOS, the app is "inactive" while the notification
  // centre or an alert covers it.
  for (const place of ['background', 'inactive'] as const) {
    for (const state of [place, 'active'] as const) for (const hear of states) hear(state);
  }
  expect(again).toHaveBeenCalledTimes(27);

  const triesIn = async (minutes: number) => {
    again.mockClear();
    await act(async () => jest.advanceTimersByTime(minutes * 60_000));
    return again.mock.calls.length;
  };
  expect(await triesIn(1)).toBe(1);
  expect(await triesIn(60)).toBe(1);

  await rerender({ isMissing: false, isThere: false });
  await rerender(missing);
  expect(await triesIn(30)).toBe(0);
  await rerender({ isMissing: false, isThere: true });
  await rerender(missing);
  expect(await triesIn(1)).toBe(3);
});
