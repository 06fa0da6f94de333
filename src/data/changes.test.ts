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

/** The bearer of every request, answered in turn. */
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
  ['is due', 1, [renewed, done], [undefined, 'Bearer new']],
  ['is refused', 9_999_999_999, [refused, renewed, done], ['Bearer old', undefined, 'Bearer new']],
])(
  'woken without a screen, a change finds the guest’s token, also one that %s',
  async (_, expiry, prepared, bearers) => {
    await store(expiry);
    answers = [...prepared];
    await expect(performAuthorizedMutation(checkin)).resolves.toMatchObject({ success: true });
    expect(sent).toEqual(bearers);
  },
);

test('without a screen nobody can sign in, so no change waits for that', async () => {
  await store(1);
  answers = [refused];
  const refusal = { refused: true };
  await expect(performAuthorizedMutation(checkin)).rejects.toMatchObject(refusal);
  await expect(performAuthorizedMutation(checkin)).rejects.toMatchObject(refusal);
  expect(sent).toHaveLength(1);
});

test('a slow service is waited for', async () => {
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

describe('a change whose answer is lost', () => {
  const lost = new NoResponseError();
  const wrong = new ServiceError([{ message: 'wrong password' }]);
  const readBack = jest.fn();
  const attempt = (outcome: Error) =>
    sendMutation<string>('deletion', () => Promise.reject(outcome), readBack).catch(error => error);

  beforeEach(async () => {
    await sendMutation('deletion', async () => 'done');
    readBack.mockReset();
  });

  test.each([
    ['succeeded, when the service has made it', async () => 'gone', 'gone'],
    ['failed, when it has not', async () => null, lost],
    ['failed, as far as anybody knows', () => Promise.reject(new NoResponseError()), lost],
  ])('%s', async (_, look, outcome) => {
    readBack.mockImplementation(look);
    expect(await attempt(lost)).toBe(outcome);
  });

  test('nobody waits long for the look', async () => {
    jest.useFakeTimers();
    readBack.mockReturnValue(new Promise(() => {}));
    const outcome = attempt(lost);
    await jest.advanceTimersByTimeAsync(10_000);
    expect(await outcome).toBe(lost);
    jest.useRealTimers();
  });

  test('may be refused the next time because it is made; another refusal is one', async () => {
    readBack.mockResolvedValue('gone');
    expect(await attempt(wrong)).toBe(wrong);
    readBack.mockResolvedValueOnce(null);
    expect(await attempt(lost)).toBe(lost);
    expect(await attempt(wrong)).toBe('gone');
    // From then on it is known to be made, as it is after an answer.
    expect(await attempt(wrong)).toBe(wrong);
    readBack.mockResolvedValueOnce(null);
    await attempt(lost);
    await sendMutation('deletion', async () => 'done');
    expect(await attempt(wrong)).toBe(wrong);
  });
});
