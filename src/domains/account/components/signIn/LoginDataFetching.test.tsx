import { QueryClientProvider } from '@tanstack/react-query';
import { act, render } from '@testing-library/react-native';
import { createQueryClient } from '@/data/queryClient';
import { TokenManager } from '@/session/tokenManager';
import { UserContextProvider } from '@/session/userContext';
import { LoginDataFetching } from './LoginDataFetching';

/** Nothing comes back until the request is given up. */
const hang = (_: unknown, { signal }: RequestInit = {}) =>
  new Promise<Response>((_resolve, reject) => {
    signal?.addEventListener('abort', () => reject(new Error('aborted')));
  });

test.each([
  ['fails', async () => ({ status: 500, json: async () => ({}) }) as Response],
  ['hangs', hang],
])('a service that %s does not keep the guest waiting for the profile', async (_, answer) => {
  jest.useFakeTimers();
  jest.spyOn(globalThis, 'fetch').mockImplementation(answer);
  const loginFailed = jest.fn();
  const client = createQueryClient(() => ({ enableMutations: true, notifyOffline() {} }));
  await render(
    <UserContextProvider>
      <QueryClientProvider client={client}>
        <LoginDataFetching
          onCompleted={() => {}}
          setCloseable={() => {}}
          loginFailed={loginFailed}
        />
      </QueryClientProvider>
    </UserContextProvider>,
  );
  await act(() => TokenManager.setToken({ accessToken: 'a-1', uuid: 'u-anna' }));
  for (let second = 0; second < 21; second++) await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(loginFailed).toHaveBeenCalledWith('fetching_profile_failed');
});
