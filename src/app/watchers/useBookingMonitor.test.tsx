import { renderHook } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { NotificationProvider, useMessageList } from '@/domains/device';
import { UserContext } from '@/session/userContext';
import { useBookingMonitor } from './useBookingMonitor';

// Keeps `firstScreen` pending, so that no deferred job runs in this test.
jest.mock('@/platform/firstScreen', () => ({
  firstScreen: new Promise(() => {}),
  afterFirstScreen() {},
}));
let mockStay: object;
jest.mock('@/records/reservation', () => ({ useGetReservation: () => ({ data: mockStay }) }));
jest.mock('@/domains/account', () => ({ useGuestType: () => 'single_booker' }));

const user = { userState: 'onboarded' } as ComponentProps<typeof UserContext.Provider>['value'];

test('adds one message about the proof of identity for each booking when the guest has checked in', async () => {
  const told: number[] = [];
  for (const [bookingReference, status, lockType = 'SaltoNeo'] of [
    ['A', 'BOOKED'],
    ['A', 'ARRIVED'],
    ['A', 'ARRIVED'],
    ['B', 'ARRIVED'],
    // Booking C is a pitch without a digital lock. Its guest gets no message about the proof of
    // identity.
    ['C', 'ARRIVED', ''],
  ]) {
    mockStay = { bookingReference, status, lockType };
    const { result, unmount } = await renderHook(
      () => {
        useBookingMonitor();
        return useMessageList();
      },
      {
        wrapper: ({ children }) => (
          <UserContext.Provider value={user}>
            <NotificationProvider>{children}</NotificationProvider>
          </UserContext.Provider>
        ),
      },
    );
    told.push(result.current.length);
    for (const { label, title, text } of result.current) {
      expect([label, title, text]).toEqual([
        'booking-info',
        expect.any(String),
        expect.any(String),
      ]);
    }
    await unmount();
  }
  expect(told).toEqual([0, 1, 1, 2, 2]);
});
