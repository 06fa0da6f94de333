import { QueryClientProvider } from '@tanstack/react-query';
import { act, render } from '@testing-library/react-native';
import { createQueryClient } from '@/data/queryClient';
import { TokenManager } from '@/session/tokenManager';
import { UserContextProvider } from '@/session/userContext';
import { LoginDataFetching } from './LoginDataFetching';

/** Simulates a backend service that never responds. */
const hang = (_: unknown, { signal }: RequestInit = {}) =>
  new Promise<Response>((_resolve, reject) => {
    signal?.addEventListener('abort', () => reject(new Error('aborted')));
  });

const fail = async () => ({ status: 500, json: async () => ({}) }) as Response;
const data = { profile: { firstName: 'Anna' } };
const tellProfile = async () => ({ status: 200, json: async () => ({ data }) }) as Response;

test.each<[string, typeof fetch, failure: string]>([
  ['an error status', fail, 'fetching_profile_failed'],
  ['a missing response', hang, 'fetching_profile_failed'],
  [
    'an error status for the bookings',
    (_, init) => (String(init?.body).includes('query profile') ? tellProfile() : fail()),
    'fetching_bookings_failed',
  ],
])(
  'shows an error when the profile or the bookings can’t be loaded because of %s',
  async (_, answer, failure) => {
    jest.useFakeTimers();
    jest.spyOn(globalThis, 'fetch').mockImplementation(answer);
    const loginFailed = jest.fn();
    const onCompleted = jest.fn();
    const setCloseable = jest.fn();
    const client = createQueryClient(() => ({ enableMutations: true, notifyOffline() {} }));
    await render(
      <UserContextProvider>
        <QueryClientProvider client={client}>
          <LoginDataFetching
            onCompleted={onCompleted}
            setCloseable={setCloseable}
            loginFailed={loginFailed}
          />
        </QueryClientProvider>
      </UserContextProvider>,
    );
    await act(() => TokenManager.setToken({ accessToken: 'a-1', uuid: 'u-anna' }));
    for (let second = 0; second < 21; second++)
      await act(() => jest.advanceTimersByTimeAsync(1000));
    expect(loginFailed).toHaveBeenCalledWith(failure);
    expect(setCloseable).toHaveBeenCalledWith(true);
    expect(onCompleted).not.toHaveBeenCalled();
  },
);
