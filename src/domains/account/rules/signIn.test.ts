import { type Command, type SignIn, type SignInEvent, signIn } from './signIn';

const anna = { email: 'anna@example.org', password: 'secret', storeCredentials: true };
const opened: SignIn = { view: 'initial', page: 'loading' };

/** Sends events to the state machine. Returns the last state and all commands. */
function play(events: SignInEvent[], start = opened) {
  const commands: Command[] = [];
  let state = start;
  for (const event of events) {
    const [next, ...rest] = signIn(state, event);
    state = next;
    commands.push(...rest);
  }
  return { state, done: commands.map(command => command.do), commands };
}

const ready: SignInEvent = { type: 'ready' };
const logIn: SignInEvent = { type: 'log in', submission: anna };
const code: SignInEvent = { type: 'code', code: 'c-1' };
const due: SignInEvent = { type: 'error due' };
const retry: SignInEvent = { type: 'retry' };
const online: SignInEvent = { type: 'online' };
const refused: SignInEvent = { type: 'page failed', error: 'invalid_credentials' };
const offline: SignInEvent = { type: 'page failed', error: 'no_internet_WebView', leaves: true };
const outOfOrder: SignInEvent = { type: 'page failed', error: 'httpError_WebView', leaves: true };

test('exchanges the code for a token only once, even if the page returns the code twice', () => {
  // `outOfOrder` is the error that the web view reports after the code, because there is no page at
  // the redirect URL.
  const { state, commands } = play([ready, logIn, code, code, outOfOrder]);
  expect(commands).toEqual([
    { do: 'inject', submission: anna },
    { do: 'exchange', code: 'c-1', submission: anna },
  ]);
  expect(state).toMatchObject({ view: 'fetching', page: 'left' });
});

test('submits the credentials once, as soon as the sign-in page has loaded', () => {
  expect(play([logIn]).done).toEqual([]);
  expect(play([logIn, ready, ready]).done).toEqual(['inject']);
});

test('submits the credentials again when the phone has reloaded the identity provider’s page', () => {
  const restarted: SignInEvent = { type: 'restarted' };
  expect(play([ready, restarted, logIn]).done).toEqual([]);
  expect(play([ready, restarted, logIn, ready, code]).done).toEqual(['inject', 'exchange']);
  expect(play([ready, logIn, restarted, ready, code]).done).toEqual([
    'inject',
    'inject',
    'exchange',
  ]);
});

test('ends the last guest’s session when the page returns a code before the credentials were submitted', () => {
  const early = play([logIn, code]);
  expect(early.done).toEqual([]);
  expect(early.state.page).toBe('signing out');
  // When the old session has ended, the sign-in continues with the credentials that the new guest
  // has entered.
  expect(play([{ type: 'signed out' }, ready, code], early.state).done).toEqual([
    'inject',
    'exchange',
  ]);
});

test('shows an error when the last guest’s session can’t be ended', () => {
  const { state, done } = play([logIn, code, { type: 'signed out' }, code, due]);
  expect(done).toEqual(['report']);
  expect(state).toMatchObject({ view: 'error', error: 'auth_sdk_error' });
  expect(play([retry, code], state).state.page).toBe('signing out');
});

test.each<[what: string, events: SignInEvent[], error: string, pageAfterRetry: string]>([
  ['a wrong password', [ready, logIn, refused], 'invalid_credentials', 'form'],
  ['no connection while loading', [offline], 'no_internet_WebView', 'loading'],
  ['no connection while submitting', [ready, logIn, offline], 'no_internet_WebView', 'loading'],
  ['an error of the page', [logIn, outOfOrder], 'httpError_WebView', 'loading'],
  ['an empty sign-in code', [ready, logIn, { type: 'code', code: '' }], 'missing_code', 'loading'],
  [
    'an exchange without a token',
    [ready, logIn, code, { type: 'failed', error: 'missing_token' }],
    'missing_token',
    'loading',
  ],
  [
    'a failed request for an access code',
    [ready, logIn, { type: 'unverified' }, { type: 'failed', error: 'missing_vToken' }],
    'missing_vToken',
    'form',
  ],
])('shows an error after %s, and lets the guest try again', (_, events, error, pageAfterRetry) => {
  const failed = play([...events, due]);
  expect(failed.state).toMatchObject({ view: 'error', error });
  expect(failed.done.filter(command => command === 'report')).toHaveLength(1);

  const again = play([retry], failed.state);
  expect(again.state).toMatchObject({ view: 'initial', page: pageAfterRetry, error: undefined });
  expect(again.done).toEqual(pageAfterRetry === 'form' ? [] : ['reload']);
  const page = pageAfterRetry === 'form' ? [] : [ready];
  expect(play([...page, logIn, code], again.state).done).toEqual(['inject', 'exchange']);
});

test('doesn’t submit the credentials again automatically when the phone is online again after an error', () => {
  const { state, done } = play([logIn, offline, due, online, ready]);
  expect(done).toEqual(['report', 'reload']);
  expect(state).toMatchObject({ view: 'error', error: undefined, page: 'form' });
});

test('loads a failed sign-in page again when the guest submits the form before seeing the error', () => {
  const { state, done } = play([outOfOrder, logIn, due]);
  expect(done).toEqual(['report', 'reload']);
  expect(state).toMatchObject({ view: 'fetching', pending: anna });
});

test('keeps the form for a new password visible when the identity provider’s page reports an error', () => {
  expect(play([{ type: 'forgot password' }, outOfOrder, due]).state.view).toBe('forgot-password');
  expect(play([outOfOrder, { type: 'forgot password' }, due]).state.view).toBe('forgot-password');
});

test.each(['fetching_profile_failed', 'fetching_bookings_failed'] as const)(
  'loads the data again without reloading the sign-in page when the guest retries after %s',
  error => {
    const failed = play([ready, logIn, code, { type: 'failed', error }, due]);
    expect(play([retry], failed.state)).toMatchObject({ state: { view: 'fetching' }, done: [] });
  },
);

test('requests an access code for an email address that isn’t verified', () => {
  const { state, commands } = play([
    ready,
    logIn,
    { type: 'unverified' },
    { type: 'activation code sent' },
  ]);
  expect(commands.at(-1)).toEqual({ do: 'request activation code', submission: anna });
  expect(state).toMatchObject({ view: 'email-unverified', unverified: anna });
  expect(play([ready, { type: 'unverified' }]).done).toEqual([]);
});

test('keeps the form visible during the sign-in when `staysOnForm` is set', () => {
  const { state } = play([ready, { ...logIn, staysOnForm: true } as SignInEvent, code]);
  expect(state).toMatchObject({ view: 'initial', hasBeenReady: true });
});
