import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { ReactQueryProvider } from '@/data/queryClient';
import { UserContext } from '@/session/userContext';
import { navigator } from '../../../scripts/jest/navigator';
import { useBlockAppOnBlockingError } from './useBlockAppOnBlockingError';

const user = { userState: 'onboarded' } as never;
const wrapper = ({ children }: { children: ReactNode }) => (
  <UserContext.Provider value={user}>
    <ReactQueryProvider enableMutations notifyOffline={() => {}}>
      {children}
    </ReactQueryProvider>
  </UserContext.Provider>
);
const wait = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));

test.each([
  ['fails', 500, {}],
  ['returns an empty list', 200, { data: { parks: [] } }],
  ['returns null', 200, { data: { parks: null } }],
])('blocks the app only while the park service %s', async (_, status, answer) => {
  jest.useFakeTimers();
  navigator.routes = ['BottomTabs'];
  const tell = (status: number, answer: object) => {
    globalThis.fetch = async () => ({ status, json: async () => answer }) as Response;
  };
  tell(status, answer);
  const { unmount } = await renderHook(useBlockAppOnBlockingError, { wrapper });
  await wait(60);
  expect(navigator.routes).toEqual(['BottomTabs', 'AppBlocked']);
  tell(200, { data: { parks: [{ id: 'PKA' }] } });
  await wait(60);
  expect(navigator.routes).toEqual(['BottomTabs']);
  await unmount();
});
