import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { META_RESERVATIONS_KEY } from '@/core/storageKeys';
import { storage } from '@/platform/storage';
import { surveys } from '@/platform/surveys';
import { MetaReservationProvider, useMetaReservation } from './MetaReservationProvider';

const booking = (bookingReference: string) => ({
  bookingReference,
  arrivalDate: 1,
  departureDate: 2,
});
const stored = () => storage.get(META_RESERVATIONS_KEY);

test('stores each shared booking once, and removes its key with it', async () => {
  jest.useFakeTimers();
  const survey = jest.spyOn(surveys, 'invokeEvent').mockImplementation(() => {});
  // Simulates a lock SDK that fails to remove a key. The shared booking must be removed all the
  // same.
  const removeKey = jest.fn().mockRejectedValue(new Error('broken'));
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={new QueryClient()}>
      <MetaReservationProvider removeKey={removeKey}>{children}</MetaReservationProvider>
    </QueryClientProvider>
  );
  const { result } = await renderHook(useMetaReservation, { wrapper });
  expect(stored()).toBeNull();

  await act(async () => {
    result.current.addMetaReservation(booking('A'));
    result.current.addMetaReservation({ ...booking('A'), departureDate: 9 });
    result.current.addMetaReservation(booking('B'));
    result.current.addMetaReservation(booking('C'));
  });
  jest.runAllTimers();
  expect(survey).toHaveBeenCalledTimes(3);
  expect(stored()).toBe(JSON.stringify(['A', 'B', 'C'].map(booking)));

  await act(async () => result.current.removeMetaReservation('B'));
  expect(result.current.metaReservations).toEqual(['A', 'C'].map(booking));
  await act(async () => result.current.clearMetaReservations());
  expect(stored()).toBe('[]');
  expect(removeKey.mock.calls.map(([{ reference }]) => reference)).toEqual(['B', 'A', 'C']);
});
