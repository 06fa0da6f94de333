import { act, renderHook } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { linkRouter } from '@/core/linkRouter';
import { globalNavigationRef } from '@/core/navigation';
import { UserContext } from '@/session/userContext';
import { useDynamicLinks } from './useDynamicLinks';

const mockAcceptKey = jest.fn(async () => {});
jest.mock('./useKeyShareLink', () => ({ useKeyShareLink: () => mockAcceptKey }));
const mockCheckIn = jest.fn(async (_pitch: string) => {});
jest.mock('./usePitchCheckin', () => ({
  usePitchCheckin: (pitch: string) => () => mockCheckIn(pitch),
}));
const mockBookings = { isLoading: true };
jest.mock('@/records/reservations', () => ({ useGetReservations: () => mockBookings }));
jest.mock('@/records/pitch', () => ({ useGetPitch: () => mockBookings }));

function start(isAuthorized: boolean) {
  jest.useFakeTimers();
  jest.spyOn(globalNavigationRef, 'isReady').mockReturnValue(true);
  const user = { isLoggedIn: true, isAuthorized } as ComponentProps<
    typeof UserContext.Provider
  >['value'];
  return renderHook(useDynamicLinks, {
    wrapper: ({ children }) => <UserContext.Provider value={user}>{children}</UserContext.Provider>,
  });
}

test.each([
  ['waits until the bookings are loaded', true, 0],
  ['doesn’t wait when the guest’s sign-in has expired', false, 1],
])('a link of a shared key %s when it starts the app', async (_, isAuthorized, times) => {
  mockAcceptKey.mockClear();
  await start(isAuthorized);
  linkRouter.processLink({
    deepLinkStatus: 'FOUND',
    data: { link: 'https://open.example/sharedigitalkey?data=x' },
  });
  await jest.advanceTimersByTimeAsync(1000);
  expect(mockAcceptKey).toHaveBeenCalledTimes(times);
});

test('checks the guest in once when the code of the pitch is scanned twice', async () => {
  const { rerender } = await start(true);
  const scan = async (details: string) => {
    await act(async () => {
      const link = 'https://go.example/ijn79s4b';
      linkRouter.processLink({ deepLinkStatus: 'FOUND', data: { link, details } });
    });
    await act(() => jest.advanceTimersByTimeAsync(1000));
  };
  await scan('PKA-013');
  await scan('PKA-012');
  await scan('PKA-012');
  // Simulates a slow connection on which the bookings take 10 seconds to load.
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect(mockCheckIn).not.toHaveBeenCalled();
  mockBookings.isLoading = false;
  await rerender({});
  await act(() => jest.advanceTimersByTimeAsync(30_000));
  expect(mockCheckIn.mock.calls).toEqual([['12']]);
});
