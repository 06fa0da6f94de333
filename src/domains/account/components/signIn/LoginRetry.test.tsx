import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ComponentProps, type ReactNode, type RefObject, useContext } from 'react';
import { SaltoContextProvider, SaltoKS } from '@/domains/key';
import { setting } from '@/platform/build';
import { HiddenPage, type HiddenPageHandle } from '@/platform/hiddenPage';
import type { HiddenPageProps } from '@/platform/hiddenPage/types';
import { TokenManager } from '@/session/tokenManager';
import { UserContext, UserContextUpdater } from '@/session/userContext';
import { endIdentitySession } from '../../data/identitySession';
import { pendingAccountVerification } from '../../data/pendingAccountVerification';
import { rememberedCredentials } from '../../data/rememberedCredentials';
import { IdentitySession } from '../../IdentitySession';
import { ForgotPassword } from './ForgotPassword';
import { Login, LoginRetry, VerifyAccount } from './Login';

jest.mock('@/platform/hiddenPage', () => ({ HiddenPage: jest.fn(() => null) }));
/** Mocks the setting for the redirect URL. It is URL-encoded, as in a release build. */
jest.mock('@/platform/build', () => {
  const build = jest.requireActual('@/platform/build');
  const encoded = 'https%3A%2F%2Fapp.example%2Fdone';
  return {
    ...build,
    setting: (name: string) => (name === 'SAP_CDC_REDIRECT_URI' ? encoded : build.setting(name)),
  };
});
const bringCode = () => act(async () => page().onLoaded('https://app.example/done?code=c-1'));

const inject = jest.fn();
/** Returns the props of the current hidden page, and sets the page’s `ref` to a mocked handle. */
function page() {
  const [props] = jest.mocked(HiddenPage).mock.lastCall as [HiddenPageProps];
  const ref = props.ref as RefObject<HiddenPageHandle | null> | undefined;
  if (ref) ref.current = { inject, reset: () => {} };
  return props;
}

jest.spyOn(console, 'log').mockImplementation(() => {});
const clearKey = jest.spyOn(SaltoKS, 'clearMobileKey');
const setIsAuthenticating = jest.fn();
const onSuccess = jest.fn();
const updater = { setIsAuthenticating, setTokenExpired() {} } as unknown as ComponentProps<
  typeof UserContextUpdater
>['value'];

/** Simulates a guest who is signed in. `token` contains the guest’s id. */
const Anna = ({ children }: { children: ReactNode }) => (
  <UserContext.Provider value={{ ...useContext(UserContext), token: 'u-anna' }}>
    {children}
  </UserContext.Provider>
);

const queryClient = new QueryClient();
const open = (content = <LoginRetry onSuccess={onSuccess} />) =>
  render(
    <QueryClientProvider client={queryClient}>
      <UserContextUpdater.Provider value={updater}>
        <Anna>
          <SaltoContextProvider>{content}</SaltoContextProvider>
        </Anna>
        <IdentitySession />
      </UserContextUpdater.Provider>
    </QueryClientProvider>,
  );
const wait = (ms = 0) => act(() => jest.advanceTimersByTimeAsync(ms));
const say = async (text: string) => {
  await act(async () => page().onMessage(text, 'https://id.example/page'));
  await wait();
};
const answer = (userToken: object) =>
  jest
    .spyOn(globalThis, 'fetch')
    .mockResolvedValue({ status: 200, json: async () => ({ data: { userToken } }) } as Response);

beforeEach(async () => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  queryClient.clear();
  await TokenManager.onLogout();
  await rememberedCredentials.set('anna@example.org', 'secret');
});

test.each([0, 1])(
  'signs the guest out and in again, even if removing the old digital key fails %i times',
  async times => {
    for (let time = 0; time < times; time++) clearKey.mockRejectedValueOnce(new Error('broken'));
    answer({ accessToken: 'a-1', uuid: 'u-anna' });
    await open();
    expect(page().url).toBe(setting('SAP_CDC_LOGOUT_URI'));
    await say('logoutSuccess');
    expect(page().url).toContain('/authorize?client_id=');
    await say('ready');
    expect(inject).toHaveBeenCalledWith(expect.stringContaining('"secret"'));
    expect(clearKey).not.toHaveBeenCalled();

    await bringCode();
    // Advances the clock in short intervals, because the timer of a progress step starts only after
    // React has rendered the step.
    for (let second = 0; second < 8; second++) await wait(1000);
    expect(clearKey).toHaveBeenCalledTimes(1);
    expect(onSuccess).toHaveBeenCalledTimes(1);
    expect(setIsAuthenticating.mock.calls).toEqual([[true], [false]]);
  },
);

test.each<[what: string, fail: () => Promise<void>]>([
  ['the session can’t be ended', () => say('logoutError')],
  [
    'nothing is remembered',
    async () => {
      await say('logoutSuccess');
      await say('ready');
    },
  ],
  [
    'another guest gets signed in',
    async () => {
      answer({ accessToken: 'b-1', uuid: 'u-bob' });
      await say('logoutSuccess');
      await say('ready');
      await bringCode();
      await wait();
      expect(TokenManager.hasToken()).toBe(false);
    },
  ],
  [
    'only other guests of this phone are remembered',
    async () => {
      await say('logoutSuccess');
      await say('ready');
      expect(inject).not.toHaveBeenCalled();
    },
  ],
  ['the page that ends the session never responds', () => wait(15_000)],
  [
    'the sign-in page never loads',
    async () => {
      await say('logoutSuccess');
      await wait(20_000);
    },
  ],
  [
    'the page never responds to the credentials',
    async () => {
      await say('logoutSuccess');
      await say('ready');
      await wait(20_000);
    },
  ],
  [
    'the account is not verified',
    async () => {
      await say('logoutSuccess');
      await say('ready');
      await say('email-unverified');
    },
  ],
  [
    'the response contains no token',
    async () => {
      answer({ uuid: 'u-anna' });
      await say('logoutSuccess');
      await say('ready');
      await bringCode();
      await wait();
    },
  ],
])(
  'shows the sign-in form and keeps the digital key when the automatic sign-in fails because %s',
  async (what, fail) => {
    if (what === 'nothing is remembered') await rememberedCredentials.remove();
    if (what.includes('other guests')) {
      queryClient.setQueryData(['getProfile', { token: 'u-anna' }], {
        emailAddress: 'bob@example.org',
      });
      const begun = { email: 'eva@example.org', password: 'welcome', vToken: 'v-1', expiry: 0 };
      await pendingAccountVerification.set(begun);
    }
    await open();
    await wait();
    await fail();
    await say('ready');
    expect(screen.getByTestId('login-button')).toBeVisible();
    expect(clearKey).not.toHaveBeenCalled();
    expect(onSuccess).not.toHaveBeenCalled();
  },
);

test.each(['logoutSuccess', 'logoutError'])(
  'after signing out, the sign-in page loads only when the identity provider has reported "%s"',
  async end => {
    void endIdentitySession();
    await open(<Login />);
    await wait(1000);
    expect(page().url).toBe(setting('SAP_CDC_LOGOUT_URI'));
    await say(end);
    await wait(1000);
    expect(page().url).toContain('/authorize?client_id=');
    expect(screen.getByTestId('login-button')).toBeVisible();
  },
);

test('the app can fetch a digital key after the guest has closed the bottom sheet during the sign-in', async () => {
  const { unmount } = await open();
  await unmount();
  expect(setIsAuthenticating).toHaveBeenLastCalledWith(false);
});

test('closes no other bottom sheet when the guest has closed this one during the sign-in', async () => {
  let arrive = (_: Response) => {};
  jest.spyOn(globalThis, 'fetch').mockReturnValue(new Promise(resolve => (arrive = resolve)));
  const { unmount } = await open();
  await say('logoutError');
  await say('ready');
  await fireEvent.changeText(screen.getByTestId('email'), 'anna@example.org');
  await fireEvent.changeText(screen.getByTestId('password'), 'secret');
  await fireEvent.press(screen.getByTestId('login-button'));
  await bringCode();
  await unmount();
  const userToken = { accessToken: 'a-1', uuid: 'u-anna' };
  await act(async () =>
    arrive({ status: 200, json: async () => ({ data: { userToken } }) } as Response),
  );
  await wait(1000);
  expect(clearKey).toHaveBeenCalledTimes(1);
  expect(onSuccess).not.toHaveBeenCalled();
});

test('asks for the access code only once, and fills in the credentials when the sign-in after the activation fails', async () => {
  const account = { email: 'eva@example.org', password: 'welcome' };
  await pendingAccountVerification.set({ ...account, vToken: 'v-1', expiry: 0 });
  jest.spyOn(globalThis, 'fetch').mockResolvedValue({
    status: 200,
    json: async () => ({ data: { activateAccount: { success: true } } }),
  } as Response);
  await open(<VerifyAccount {...account} />);
  await fireEvent.changeText(screen.getByLabelText('app.login.verifyAccount'), '123456');
  await fireEvent.press(screen.getByText('app.login.verifyAccount.button'));
  await wait();
  expect(await pendingAccountVerification.get()).toEqual({});

  await say('logoutError');
  await say('ready');
  expect(screen.getByTestId('email')).toHaveProp('value', account.email);
  expect(screen.getByTestId('password')).toHaveProp('value', account.password);
});

async function logIn(password: string) {
  await fireEvent.changeText(screen.getByTestId('email'), 'anna@example.org ');
  await fireEvent.changeText(screen.getByTestId('password'), password);
  await fireEvent.press(screen.getByTestId('login-button'));
}
const field = () => screen.getByTestId('password');

test('the guest can show a rejected password, and sign in again after changing it', async () => {
  await rememberedCredentials.remove();
  await open(<Login />);
  await wait(1000);
  await say('ready');
  await logIn('guess');
  await say('{"errorCode":403042}');
  await wait(600);
  expect(screen.getByText('app.login.invalidCredentials')).toBeVisible();
  await fireEvent.press(screen.getByTestId('login-error-button'));
  expect(screen.getByTestId('login-button')).toBeDisabled();

  expect(field()).toHaveProp('secureTextEntry', true);
  await fireEvent.press(screen.getByRole('switch'));
  expect(field()).toHaveProp('secureTextEntry', false);
  await fireEvent.changeText(field(), 'secret');
  expect(screen.getByTestId('login-button')).toBeEnabled();
});

test.each([true, false])(
  'stores the credentials only if "Remember me" is selected: %s',
  async isWanted => {
    answer({ accessToken: 'a-1', uuid: 'u-anna' });
    await open(<Login />);
    await wait(1000);
    await say('ready');
    // "Remember me" is already selected, because the guest’s credentials are stored.
    if (!isWanted) await fireEvent.press(screen.getByTestId('remember-me'));
    await logIn('new');
    await bringCode();
    await wait();
    const kept = isWanted ? { username: 'anna@example.org', password: 'new' } : null;
    expect(await rememberedCredentials.get()).toEqual(kept);
  },
);

test('requests a new password although the keyboard has added a space to the email address', async () => {
  const ask = answer({});
  await open(<ForgotPassword />);
  const address = screen.getByLabelText('app.login.emailPlaceholder');
  await fireEvent.changeText(address, 'anna@example.org ');
  await fireEvent.press(screen.getByText('app.general.send'));
  const sent = ask.mock.calls.map(([, options]) => options?.body);
  expect(sent).toContainEqual(expect.stringContaining('"anna@example.org"'));
});

test('shows an error when the email with the access code can’t be sent', async () => {
  jest.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('Failed to fetch'));
  await open(<Login />);
  await wait(1000);
  await say('ready');
  await logIn('secret');
  await say('email-unverified');
  await wait(600);
  expect(screen.getByText('app.login.activation_code_error')).toBeVisible();
});
