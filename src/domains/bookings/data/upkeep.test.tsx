import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { renderHook } from '@testing-library/react-native';
import { useContext } from 'react';
import { PARK_KEY, STAY_PARK_KEY } from '@/core/storageKeys';
import { storage } from '@/platform/storage';
import { ParkContext, ParkProvider } from '@/records/ParkProvider';
import { useBookingUpkeep } from './upkeep';

let mockStay: { parkCode: string } | undefined;
jest.mock('@/records/reservation', () => ({ useGetReservation: () => ({ data: mockStay }) }));

test.each([
  ['looks at its park', 'PKA', 'PKB'],
  ['goes on looking at yet another one', 'PKC', 'PKC'],
])('who moves on to the next stay between two starts %s', async (_, selected, expected) => {
  storage.set(PARK_KEY, selected);
  storage.remove(STAY_PARK_KEY);
  for (const parkCode of ['PKA', 'PKB']) {
    mockStay = { parkCode };
    const { result, unmount } = await renderHook(
      () => {
        useBookingUpkeep();
        return useContext(ParkContext);
      },
      {
        wrapper: ({ children }) => (
          <QueryClientProvider client={new QueryClient()}>
            <ParkProvider>{children}</ParkProvider>
          </QueryClientProvider>
        ),
      },
    );
    expect(result.current).toBe(parkCode === 'PKA' ? selected : expected);
    await unmount();
  }
});
