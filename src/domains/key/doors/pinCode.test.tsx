import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { AppState, type AppStateStatus } from 'react-native';
import { ReactQueryProvider } from '@/data/queryClient';
import { storage } from '@/platform/storage';
import { UserContextProvider, useUserUpdater } from '@/session/userContext';
import { useGetPinCode } from './pinCode';

const phone = ({ children }: { children: ReactNode }) => (
  <UserContextProvider>
    <ReactQueryProvider enableMutations notifyOffline={() => {}}>
      {children}
    </ReactQueryProvider>
  </UserContextProvider>
);
const useAll = (bookingReference: string) => ({
  ...useUserUpdater(),
  code: useGetPinCode({ bookingReference }).data,
});

test('returns each booking’s access code when the phone is offline, and stores it only in the keychain', async () => {
  const listeners = new Set<(state: AppStateStatus) => void>();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    listeners.add(listener);
    return { remove: () => listeners.delete(listener) } as never;
  });
  const write = jest.spyOn(storage, 'set');
  const open = async (bookingReference: string, code = '4711') => {
    const { result, unmount } = await renderHook(() => useAll(bookingReference), {
      wrapper: phone,
    });
    await act(async () => result.current.setUUID('anna'));
    await waitFor(() => expect(result.current.code).toBe(code));
    // Simulates that the guest leaves the app. The app then saves the query cache.
    await act(async () => {
      for (const tell of listeners) tell('background');
    });
    await unmount();
  };
  const answer = (pinCode: string) => {
    globalThis.fetch = async () =>
      ({ status: 200, json: async () => ({ data: { pinCode } }) }) as Response;
  };
  answer('4711');
  await open('41250001');
  await open('41250002');
  // Simulates that the reception has changed the access code.
  answer('0815');
  await open('41250002', '0815');
  globalThis.fetch = () => Promise.reject(new TypeError('Network request failed'));
  await open('41250001');
  await open('41250002', '0815');
  expect(write).toHaveBeenCalled();
  expect(JSON.stringify(write.mock.calls)).not.toMatch(/\b(4711|0815)\b/);
});
