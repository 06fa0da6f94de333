import { LAUNCHED_BEFORE_KEY, SECURE_TOKEN } from '@/core/storageKeys';
import { secureStore } from '@/platform/secureStore';
import { storage } from '@/platform/storage';
import { NoResponseError, ServiceError } from '@/services/client';
import { booking } from '@/services/graphql';
import { TokenManager } from '@/session/tokenManager';
import { performAuthorizedMutation, sendMutation } from './changes';

const checkin = {
  clientEndpoint: 'booking',
  outputKey: 'checkinNow',
  query: booking(`
    mutation checkinNow($variables: CheckinNowRequest) {
      checkinNow(checkinNowRequest: $variables) { success message }
    }
  `),
  variables: { bookingReference: '1' },
} as const;
const done = { data: { checkinNow: { success: true, message: null } } };
const refused = { errors: [{ message: 'refused', errorCode: 4 }] };
const renewed = { data: { refreshToken: { accessToken: 'new', expiryDate: 9_999_999_999 } } };

/** Authorization header of each request. */
let sent: (string | undefined)[];
let answers: object[];

beforeEach(async () => {
  sent = [];
  globalThis.fetch = async (_: unknown, { headers }: RequestInit = {}) => {
    sent.push((headers as Record<string, string>).authorization);
    return { status: 200, json: async () => answers.shift() } as Response;
  };
  await TokenManager.onLogout();
  storage.set(LAUNCHED_BEFORE_KEY, 'true');
});

const store = (expiryDate: number) =>
  secureStore.set(
    SECURE_TOKEN,
    JSON.stringify({ accessToken: 'old', refreshToken: 'renew', expiryDate }),
  );

test.each([
  ['has expired', 1, [renewed, done], [undefined, 'Bearer new']],
  ['is rejected', 9_999_999_999, [refused, renewed, done], ['Bearer old', undefined, 'Bearer new']],
])(
  'while the app runs in the background, it refreshes the stored token when the token %s',
  async (_, expiry, prepared, bearers) => {
    await store(expiry);
    answers = [...prepared];
    await expect(performAuthorizedMutation(checkin)).resolves.toMatchObject({ success: true });
    expect(sent).toEqual(bearers);
  },
);

test('rejects a mutation without opening the sign-in when the refresh token is rejected', async () => {
  await store(1);
  answers = [refused];
  const refusal = { refused: true };
  await expect(performAuthorizedMutation(checkin)).rejects.toMatchObject(refusal);
  await expect(performAuthorizedMutation(checkin)).rejects.toMatchObject(refusal);
  expect(sent).toHaveLength(1);
});

test('a mutation succeeds although its response takes ten seconds', async () => {
  jest.useFakeTimers();
  await store(9_999_999_999);
  globalThis.fetch = (_: unknown, { signal }: RequestInit = {}) =>
    new Promise((resolve, reject) => {
      signal?.addEventListener('abort', reject);
      setTimeout(resolve, 10_000, { status: 200, json: async () => done });
    });
  const change = performAuthorizedMutation(checkin).catch(error => error);
  await jest.advanceTimersByTimeAsync(10_000);
  expect(await change).toMatchObject({ success: true });
  jest.useRealTimers();
});

describe('a mutation without a response', () => {
  const lost = new NoResponseError();
  const rejected = new ServiceError([{ message: 'wrong password' }]);
  const readBack = jest.fn();
  const send = jest.fn();
  const attempt = (outcome: Error) =>
    sendMutation<string>('deletion', send.mockRejectedValueOnce(outcome), readBack).catch(
      error => error,
    );

  beforeEach(async () => {
    // Sends a successful mutation, so that the mutation of the last test no longer counts as
    // unconfirmed.
    await sendMutation('deletion', async () => 'done');
    readBack.mockReset();
    send.mockReset();
  });

  test.each([
    ['succeeds', 'finds its result', async () => 'gone', 'gone'],
    ['fails', 'finds no result', async () => null, lost],
    ['fails', 'fails', () => Promise.reject(new NoResponseError()), lost],
  ])('%s when `readBack` %s', async (_, __, check, outcome) => {
    readBack.mockImplementation(check);
    expect(await attempt(lost)).toBe(outcome);
  });

  test('is not sent again when `readBack` finds its result before the next attempt', async () => {
    readBack.mockResolvedValueOnce(null).mockResolvedValueOnce('gone');
    expect(await attempt(lost)).toBe(lost);
    expect(await attempt(lost)).toBe('gone');
    expect(send).toHaveBeenCalledTimes(1);
    expect(readBack.mock.calls).toEqual([[lost], [undefined]]);
  });

  test('succeeds when the next attempt is rejected but `readBack` then finds its result', async () => {
    readBack.mockImplementation(async failure => (failure === rejected ? 'gone' : null));
    // No mutation is unconfirmed yet, so `readBack` isn't called.
    expect(await attempt(rejected)).toBe(rejected);
    // No response arrives, and `readBack` finds no result.
    expect(await attempt(lost)).toBe(lost);
    // The new attempt is rejected. `readBack` then finds the result of the previous attempt, which
    // is the mocked value 'gone'.
    expect(await attempt(rejected)).toBe('gone');
    // The mutation is confirmed now, so `readBack` isn't called.
    expect(await attempt(rejected)).toBe(rejected);
  });

  test('is looked up with `readBack`, which may take three seconds before an attempt and ten seconds after a failed one', async () => {
    jest.useFakeTimers();
    readBack.mockReturnValue(new Promise(() => {}));
    for (const seconds of [10, 3 + 10]) {
      const outcome = jest.fn();
      void attempt(lost).then(outcome);
      await jest.advanceTimersByTimeAsync(seconds * 1000 - 1);
      expect(outcome).not.toHaveBeenCalled();
      await jest.advanceTimersByTimeAsync(1);
      expect(outcome).toHaveBeenCalledWith(lost);
    }
    jest.useRealTimers();
  });
});
