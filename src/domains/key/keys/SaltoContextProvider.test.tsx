import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { lock } from '@/platform/lock';
import { storage } from '@/platform/storage';
import { UserContextProvider, useUserUpdater } from '@/session/userContext';
import { loadKeys } from './loadKeys';
import { SaltoContextProvider, useSalto, useSaltoUpdater } from './SaltoContextProvider';

jest.mock('./loadKeys', () => ({
  ...jest.requireActual('./loadKeys'),
  loadKeys: jest.fn(),
}));

const wrapper = ({ children }: { children: ReactNode }) => (
  <UserContextProvider>
    <SaltoContextProvider>{children}</SaltoContextProvider>
  </UserContextProvider>
);
const useAll = () => ({ ...useSalto(), ...useSaltoUpdater(), ...useUserUpdater() });

test.each([
  ['signed in without a key', true, {}, true],
  ['signed in with a key', true, { PERSONAL: { saltoUserToken: 'token' } }, false],
  ['signed out', false, {}, false],
])(
  'at the start of the app, `activating` is true only for a signed-in guest without a stored key: %s',
  async (_, isSignedIn, keys, activating) => {
    jest.mocked(loadKeys).mockResolvedValue(keys);
    const { result } = await renderHook(useAll, { wrapper });
    await act(() => result.current.restoreKeys(isSignedIn));
    expect(result.current.activating).toBe(activating);
  },
);

test('doesn’t overwrite the stored keys while the keychain can’t be read, and saves changes afterwards', async () => {
  const shared = { '555': { deviceId: 'phone' } };
  storage.set('keys', JSON.stringify(shared));
  jest.mocked(loadKeys).mockRejectedValueOnce(new Error('locked'));
  const { result } = await renderHook(useAll, { wrapper });
  await act(async () => result.current.setUserState('onboarded'));
  await act(() => result.current.restoreKeys(false).catch(() => {}));
  expect(storage.get('keys')).toBe(JSON.stringify(shared));

  jest.mocked(loadKeys).mockResolvedValueOnce(shared);
  await act(() => result.current.restoreKeys(false));
  await act(async () => {
    result.current.updateKey('666', { deviceId: 'phone' });
    result.current.setKeyShareData({ bookingReference: '41250001', sharedKeys: {} });
  });
  await waitFor(() => expect(storage.get('key_share_data')).toContain('41250001'));
  expect(storage.get('keys')).toContain('666');

  const giveUp = jest.spyOn(lock, 'clearMobileKey').mockResolvedValue(undefined);
  await act(() => result.current.removeKey({ reference: '666' }));
  expect(giveUp.mock.calls).toEqual([['666']]);
  await waitFor(() => expect(storage.get('keys')).toBe(JSON.stringify(shared)));
});
