import { act, renderHook } from '@testing-library/react-native';
import { analytics } from '@/platform/reporting';
import { usePullToRefresh } from './usePullToRefresh';

const mockList = { refetch: jest.fn(), isRefetching: true };
jest.mock('@/records/reservations', () => ({ useGetReservations: () => mockList }));

test('shows the spinner for 1.5 to 5 seconds, and sends one request when the list is pulled twice', async () => {
  jest.useFakeTimers();
  const logEvent = jest.spyOn(analytics, 'logEvent').mockImplementation(() => {});
  const { result, rerender } = await renderHook(() => usePullToRefresh({ enabled: true }));
  const pull = () => act(async () => result.current.props.onRefresh?.());
  const wait = (milliseconds: number) =>
    act(async () => void jest.advanceTimersByTime(milliseconds));
  const spins = () => result.current.props.refreshing;

  await pull();
  expect(mockList.refetch).toHaveBeenCalledTimes(1);
  await wait(1000);
  await pull();
  expect(mockList.refetch).toHaveBeenCalledTimes(1);
  expect(logEvent.mock.calls).toEqual(Array(2).fill(['pull_to_refresh', { data: 'bookings' }]));
  await wait(4900);
  expect(spins()).toBe(true);
  await wait(200);
  expect(spins()).toBe(false);

  mockList.isRefetching = false;
  await pull();
  await wait(1400);
  await rerender({});
  expect(spins()).toBe(true);
  await wait(200);
  expect(spins()).toBe(false);
});
