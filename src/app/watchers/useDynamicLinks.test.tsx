import { renderHook } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { linkRouter } from '@/core/linkRouter';
import { globalNavigationRef } from '@/core/navigation';
import { UserContext } from '@/session/userContext';
import { useDynamicLinks } from './useDynamicLinks';

const mockAcceptKey = jest.fn(async () => {});
jest.mock('./useKeyShareLink', () => ({ useKeyShareLink: () => mockAcceptKey }));
jest.mock('./usePitchCheckin', () => ({ usePitchCheckin: () => async () => {} }));
jest.mock('@/records/reservations', () => ({
  useGetReservations: () => ({ isLoading: true }),
}));
jest.mock('@/records/pitch', () => ({ useGetPitch: () => ({ isLoading: true }) }));

test.each([
  ['waits for the bookings of a guest', true, 0],
  ['does not wait for those of one who has to sign in again first', false, 1],
])('a link that starts the app %s', async (_, isAuthorized, times) => {
  jest.useFakeTimers();
  jest.spyOn(globalNavigationRef, 'isReady').mockReturnValue(true);
  mockAcceptKey.mockClear();
  const user = { isLoggedIn: true, isAuthorized } as ComponentProps<
    typeof UserContext.Provider
  >['value'];
  await renderHook(useDynamicLinks, {
    wrapper: ({ children }) => <UserContext.Provider value={user}>{children}</UserContext.Provider>,
  });
  linkRouter.processLink({
    deepLinkStatus: 'FOUND',
    data: { link: 'https://open.example/sharedigitalkey?data=x' },
  });
  await jest.advanceTimersByTimeAsync(1000);
  expect(mockAcceptKey).toHaveBeenCalledTimes(times);
});
