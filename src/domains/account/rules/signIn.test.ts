import { type Command, type SignIn, type SignInEvent, signIn } from './signIn';

const anna = { email: 'anna@example.org', password: 'secret', storeCredentials: true };
const opened: SignIn = { view: 'initial', page: 'loading' };

/** Every command in its order, and the state at the end. */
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

test('exchanges the code for what was submitted, once', () => {
  // Nothing lies at the address that brings it: the page then fails.
  const { state, commands } = play([ready, logIn, code, code, outOfOrder]);
  expect(commands).toEqual([
    { do: 'inject', submission: anna },
    { do: 'exchange', code: 'c-1', submission: anna },
  ]);
  expect(state).toMatchObject({ view: 'fetching', page: 'left' });
});

test('waits for a late page, and submits only once', () => {
  expect(play([logIn]).done).toEqual([]);
  expect(play([logIn, ready, ready]).done).toEqual(['inject']);
});

test('a page that the phone has ended gets the log-in when it is back, also one that it had', () => {
  const restarted: SignInEvent = { type: 'restarted' };
  expect(play([ready, restarted, logIn]).done).toEqual([]);
  expect(play([ready, restarted, logIn, ready, code]).done).toEqual(['inject', 'exchange']);
  expect(play([ready, logIn, restarted, ready, code]).done).toEqual([
    'inject',
    'inject',
    'exchange',
  ]);
});

test("ends the last guest's session when the page brings a code that nobody asked for", () => {
  const early = play([logIn, code]);
  expect(early.done).toEqual([]);
  expect(early.state.page).toBe('signing out');
  // The log-in that waits goes on with the right guest.
  expect(play([{ type: 'signed out' }, ready, code], early.state).done).toEqual([
    'inject',
    'exchange',
  ]);
});

test('a provider that keeps its session is a failure, not a reason to go on for ever', () => {
  const { state, done } = play([logIn, code, { type: 'signed out' }, code, due]);
  expect(done).toEqual(['report']);
  expect(state).toMatchObject({ view: 'error', error: 'auth_sdk_error' });
  expect(play([retry, code], state).state.page).toBe('signing out');
});

test.each<[what: string, events: SignInEvent[], error: string, pageAfterRetry: string]>([
  ['a wrong password', [ready, logIn, refused], 'invalid_credentials', 'form'],
  ['no connection while loading', [offline], 'no_internet_WebView', 'loading'],
  ['no connection while submitting', [ready, logIn, offline], 'no_internet_WebView', 'loading'],
  ['a page out of order', [logIn, outOfOrder], 'httpError_WebView', 'loading'],
  ['an empty code', [ready, logIn, { type: 'code', code: '' }], 'missing_code', 'loading'],
  [
    'an exchange without a token',
    [ready, logIn, code, { type: 'failed', error: 'missing_token' }],
    'missing_token',
    'loading',
  ],
  [
    'no activation code',
    [ready, logIn, { type: 'unverified' }, { type: 'failed', error: 'missing_vToken' }],
    'missing_vToken',
    'form',
  ],
])('%s: shows why, and the next try works', (_, events, error, pageAfterRetry) => {
  const failed = play([...events, due]);
  expect(failed.state).toMatchObject({ view: 'error', error });
  expect(failed.done.filter(command => command === 'report')).toHaveLength(1);

  const again = play([retry], failed.state);
  expect(again.state).toMatchObject({ view: 'initial', page: pageAfterRetry, error: undefined });
  expect(again.done).toEqual(pageAfterRetry === 'form' ? [] : ['reload']);
  const page = pageAfterRetry === 'form' ? [] : [ready];
  expect(play([...page, logIn, code], again.state).done).toEqual(['inject', 'exchange']);
});

test('a failure ends the attempt: a page that comes back submits nothing by itself', () => {
  const { state, done } = play([logIn, offline, due, online, ready]);
  expect(done).toEqual(['report', 'reload']);
  expect(state).toMatchObject({ view: 'error', error: undefined, page: 'form' });
});

test('a log-in before the failure shows starts anew', () => {
  const { state, done } = play([outOfOrder, logIn, due]);
  expect(done).toEqual(['report', 'reload']);
  expect(state).toMatchObject({ view: 'fetching', pending: anna });
});

test('a guest who asks for a new password is not called away by the page', () => {
  expect(play([{ type: 'forgot password' }, outOfOrder, due]).state.view).toBe('forgot-password');
  expect(play([outOfOrder, { type: 'forgot password' }, due]).state.view).toBe('forgot-password');
});

test.each(['fetching_profile_failed', 'fetching_bookings_failed'] as const)(
  '%s: it is tried again without the page',
  error => {
    const failed = play([ready, logIn, code, { type: 'failed', error }, due]);
    expect(play([retry], failed.state)).toMatchObject({ state: { view: 'fetching' }, done: [] });
  },
);

test('an unverified account gets a code for the address that was submitted', () => {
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

test('the form of a re-authentication stays while the guest is signed in', () => {
  const { state } = play([ready, { ...logIn, staysOnForm: true } as SignInEvent, code]);
  expect(state).toMatchObject({ view: 'initial', hasBeenReady: true });
});
