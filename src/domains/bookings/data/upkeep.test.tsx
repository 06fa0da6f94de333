import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { renderHook } from '@testing-library/react-native';
import { type ReactNode, useContext } from 'react';
import { PARK_KEY, STAY_PARK_KEY } from '@/core/storageKeys';
import { startOfParkDay } from '@/i18n/dates';
import { storage } from '@/platform/storage';
import * as shared from '@/records/MetaReservationProvider';
import { ParkContext, ParkProvider } from '@/records/ParkProvider';
import { useBookingUpkeep } from './upkeep';

let mockStay: { parkCode: string } | undefined;
const mockAsked: unknown[] = [];
jest.mock('@/records/reservation', () => ({
  useGetReservation(options?: { bookingReference?: string }) {
    if (options?.bookingReference) mockAsked.push(options.bookingReference);
    return { data: mockStay };
  },
}));

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={new QueryClient()}>
    <ParkProvider>{children}</ParkProvider>
  </QueryClientProvider>
);

test.each([
  ['the previous park is selected', 'PKA', 'PKB', 'PKB'],
  ['the guest has selected another park', 'PKC', 'PKB', 'PKC'],
  ['the new park has its own app', 'PKA', 'ORX', 'PKA'],
])(
  'the app selects the park of a new current booking unless the guest has selected another park or the new park has its own app: %s',
  async (_, selected, next, expected) => {
    storage.set(PARK_KEY, selected);
    storage.remove(STAY_PARK_KEY);
    for (const parkCode of ['PKA', next]) {
      mockStay = { parkCode };
      const { result, unmount } = await renderHook(
        () => {
          useBookingUpkeep();
          return useContext(ParkContext);
        },
        { wrapper },
      );
      expect(result.current).toBe(parkCode === 'PKA' ? selected : expected);
      await unmount();
    }
  },
);

test.each([
  [0, false],
  [1, true],
  [6, true],
  [8, false],
])('refetches a shared booking that ended %i days ago: %s', async (days, isAsked) => {
  const departureDate = startOfParkDay(Date.now() / 1000, -days);
  const metaReservations = [{ bookingReference: 'friend', arrivalDate: 1, departureDate }];
  jest.spyOn(shared, 'useMetaReservation').mockReturnValue({ metaReservations } as never);
  mockAsked.length = 0;
  await renderHook(useBookingUpkeep, { wrapper });
  expect(mockAsked.includes('friend')).toBe(isAsked);
});
