import { act, renderHook } from '@testing-library/react-native';
import { UserContextProvider } from '@/session/userContext';
import { loadKeys } from './loadKeys';
import { SaltoContextProvider, useSalto, useSaltoUpdater } from './SaltoContextProvider';

jest.mock('./loadKeys', () => ({
  ...jest.requireActual('./loadKeys'),
  loadKeys: jest.fn(),
}));

test.each([
  ['on its way to a guest who has none yet', true, {}, true],
  [
    'not on its way while its guest has one',
    true,
    { PERSONAL: { saltoUserToken: 'token' } },
    false,
  ],
  ['not on its way to somebody who is not signed in', false, {}, false],
])('from the start a key is %s', async (_, isSignedIn, keys, activating) => {
  jest.mocked(loadKeys).mockResolvedValue(keys);
  const { result } = await renderHook(() => ({ ...useSalto(), ...useSaltoUpdater() }), {
    wrapper: ({ children }) => (
      <UserContextProvider>
        <SaltoContextProvider>{children}</SaltoContextProvider>
      </UserContextProvider>
    ),
  });
  await act(() => result.current.restoreKeys(isSignedIn));
  expect(result.current.activating).toBe(activating);
});
