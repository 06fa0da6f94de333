import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type Ref, useEffect, useEffectEvent, useImperativeHandle } from 'react';
import { SaltoContextProvider } from '@/domains/key';
import { setting } from '@/platform/build';
import { TokenManager } from '@/session/tokenManager';
import { UserContextProvider } from '@/session/userContext';
import { Login } from './Login';

/** Number of times that the identity provider’s page was loaded. The first attempt fails. */
let visits = 0;

interface WebViewProps {
  ref?: Ref<unknown>;
  onMessage(event: object): void;
  onError(event: object): void;
  onNavigationStateChange(state: object): void;
  onContentProcessDidTerminate(): void;
}

/**
 * Simulates that iOS ends the web view's process in the background. `MockPage` sets this function.
 */
let endPage = () => {};

/**
 * Simulates a web view, which loads its page when it is mounted. The first load fails, and all
 * later ones succeed.
 */
function MockPage({ ref, ...on }: WebViewProps) {
  const load = useEffectEvent(() => {
    visits += 1;
    if (visits > 1)
      on.onMessage({ nativeEvent: { data: 'ready', url: 'https://id.example/page' } });
    else on.onError({ nativeEvent: { code: -6, description: 'net::ERR_CONNECTION_REFUSED' } });
  });
  const end = useEffectEvent(() => on.onContentProcessDidTerminate());
  useEffect(() => {
    load();
    endPage = () => end();
    return () => end();
  }, []);
  useImperativeHandle(ref, () => ({
    injectJavaScript(script: string) {
      if (!script.includes('"secret"')) return;
      const url = `${setting('SAP_CDC_REDIRECT_URI')}?code=c-1`;
      on.onNavigationStateChange({ url, loading: false });
    },
  }));
  return null;
}
jest.mock('react-native-webview', () => ({ WebView: MockPage }));

test('loads the sign-in page again when it has failed, and when iOS has ended its process', async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  const userToken = { accessToken: 'a-1', uuid: 'u-anna' };
  jest
    .spyOn(globalThis, 'fetch')
    .mockResolvedValue({ status: 200, json: async () => ({ data: { userToken } }) } as Response);
  await render(
    <QueryClientProvider client={new QueryClient()}>
      <UserContextProvider>
        <SaltoContextProvider>
          <Login />
        </SaltoContextProvider>
      </UserContextProvider>
    </QueryClientProvider>,
  );
  // Advances the clock in short intervals, because the timer of a progress step starts only after
  // React has rendered the step.
  const wait = async () => {
    for (let step = 0; step < 4; step++) await act(() => jest.advanceTimersByTimeAsync(600));
  };
  await wait();
  await fireEvent.press(screen.getByTestId('login-error-button'));
  await wait();
  expect(visits).toBe(2);
  await act(() => endPage());
  await wait();
  expect(visits).toBe(3);
  await fireEvent.changeText(screen.getByTestId('email'), 'anna@example.org');
  await fireEvent.changeText(screen.getByTestId('password'), 'secret');
  await fireEvent.press(screen.getByTestId('login-button'));
  await wait();
  expect(TokenManager.getUUID()).toBe('u-anna');
});
