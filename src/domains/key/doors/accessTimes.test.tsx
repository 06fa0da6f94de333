import { renderHook } from '@testing-library/react-native';
import { getAPIDate, startOfParkDay } from '@/i18n/dates';
import { LockAccessTimesProvider, useFacilitiesWithLocks } from './accessTimes';

const now = Date.now() / 1000;
const mockKnown = {
  parkCode: 'PKA',
  facilities: {
    PKA: [
      {
        id: 'pool',
        name: 'Pool',
        lockType: 'SaltoWallReader',
        openingHours: [{ date: getAPIDate(now) }],
      },
    ],
  } as Record<string, unknown>,
};
jest.mock('./keyBooking', () => ({
  useKeyBooking: () => ({ data: { ...mockStay, parkCode: mockKnown.parkCode } }),
}));
jest.mock('@/records/facilities', () => ({
  useGetFacilities: ({ parkCodeOverride }: { parkCodeOverride: string }) => ({
    data: mockKnown.facilities[parkCodeOverride],
  }),
}));
const mockStay = { arrivalDate: startOfParkDay(now, -1), departureDate: startOfParkDay(now, 2) };

test('removes the doors of the previous park when the booking’s park changes', async () => {
  const { result, rerender } = await renderHook(useFacilitiesWithLocks, {
    wrapper: LockAccessTimesProvider,
  });
  const doors = () => result.current.facilitiesWithLocks.map(({ id }) => id);
  expect(doors()).toContain('pool');
  mockKnown.parkCode = 'PKB';
  await rerender({});
  expect(doors()).not.toContain('pool');
});
