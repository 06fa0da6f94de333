import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import {
  APPEARANCE_MODE,
  GEOFENCES,
  KEY_SHARE_CODE,
  PIN_CODES,
  SALTO_USER_TOKENS,
  TOKEN_KEY,
} from '@/core/storageKeys';
import { Geofence } from '@/domains/device/background';
import { SaltoContextProvider, SaltoKS, useSaltoUpdater } from '@/domains/key';
import { analytics } from '@/platform/reporting';
import { storage } from '@/platform/storage';
import { MetaReservationProvider, useMetaReservation } from '@/records/MetaReservationProvider';
import { reservationKey } from '@/records/reservationRecord';
import { SecureStorage } from '@/session/secureStorage';
import { TokenManager } from '@/session/tokenManager';
import { UserContextProvider, useUser, useUserUpdater } from '@/session/userContext';
import { useLogout } from './logout';
import { pendingAccountVerification } from './pendingAccountVerification';
import { rememberedCredentials } from './rememberedCredentials';

const queryClient = new QueryClient();

const Phone = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>
    <UserContextProvider>
      <SaltoContextProvider>
        <MetaReservationProvider removeKey={async () => {}}>{children}</MetaReservationProvider>
      </SaltoContextProvider>
    </UserContextProvider>
  </QueryClientProvider>
);

const useAll = () => ({
  ...useUser(),
  ...useUserUpdater(),
  ...useSaltoUpdater(),
  ...useMetaReservation(),
  ...useLogout(),
});

const broken = new Error('broken');
const logEvent = jest.spyOn(analytics, 'logEvent');
jest.spyOn(console, 'error').mockImplementation(() => {});

test.each<[what: string, breakIt: () => void, error: string]>([
  ['no failure', () => {}, ''],
  [
    'the token can’t be removed',
    () => jest.spyOn(TokenManager, 'onLogout').mockRejectedValueOnce(broken),
    '',
  ],
  [
    'the lock SDK can’t delete the key',
    () => jest.spyOn(SaltoKS, 'clearMobileKey').mockRejectedValueOnce(broken),
    '',
  ],
  [
    'the geofences can’t be removed',
    () => jest.spyOn(Geofence, 'removeAll').mockRejectedValueOnce(broken),
    'native',
  ],
  ['the list of geofences is damaged', () => storage.set(GEOFENCES, '[{'), 'nothing to remove'],
])('signing out removes the guest’s data, even if a step fails: %s', async (_, breakIt, error) => {
  const { result } = await renderHook(useAll, { wrapper: Phone });
  await act(async () => {
    result.current.setUserState('onboarded');
    result.current.setUUID('u-anna');
    result.current.setKeys({ PERSONAL: { saltoUserToken: 'secret' } });
    result.current.setKeyShareData({ shareCode: 'opens the house', sharedKeys: {} });
    result.current.addMetaReservation({
      bookingReference: '41250012',
      arrivalDate: 0,
      departureDate: 0,
    });
  });
  expect(await SecureStorage.getItem(SALTO_USER_TOKENS)).toContain('secret');
  expect(await SecureStorage.getItem(KEY_SHARE_CODE)).toBe('opens the house');
  const account = { email: 'anna@example.org', password: 'secret' };
  await pendingAccountVerification.set({ expiry: 0, vToken: 'v-1', ...account });
  await rememberedCredentials.set(account.email, account.password);
  await SecureStorage.setItem(PIN_CODES, '{"41250012":"4711"}');
  storage.set(GEOFENCES, '[{"id":"checkin|52.1|5.6"}]');
  storage.set(APPEARANCE_MODE, 'dark');
  queryClient.setQueryData([reservationKey, { token: '' }], {});
  logEvent.mockClear();

  breakIt();
  await act(() => result.current.logout());

  expect(result.current.isLoggedIn).toBe(false);
  expect(result.current.metaReservations).toEqual([]);
  expect(storage.get(TOKEN_KEY)).toBeNull();
  expect(storage.get(GEOFENCES)).toBeNull();
  // The appearance mode stays, because it is a setting of the phone and not of the guest.
  expect(storage.get(APPEARANCE_MODE)).toBe('dark');
  expect(await SecureStorage.getItem(SALTO_USER_TOKENS)).toBeNull();
  expect(await SecureStorage.getItem(KEY_SHARE_CODE)).toBeNull();
  expect(await SecureStorage.getItem(PIN_CODES)).toBeNull();
  expect(await pendingAccountVerification.get()).toEqual({});
  expect(queryClient.getQueryCache().getAll()).toEqual([]);
  expect(await rememberedCredentials.get()).toMatchObject({ username: account.email });

  const removed = ['geofence_remove', { type: 'checkin', origin: 'logout' }];
  const failed = ['geofence_remove_error', expect.objectContaining({ type: error })];
  expect(logEvent.mock.calls).toEqual([
    ...(error === 'native' ? [failed] : []),
    ...(error === 'nothing to remove' ? [] : [removed]),
  ]);
});
