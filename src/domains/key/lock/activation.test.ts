import { lock } from '@/platform/lock';
import { TokenManager } from '@/session/tokenManager';
import { activateDevice } from './activation';
import { TokenRefused } from './lockCloud';

jest.mock('@/platform/lock', () => ({ lock: {} }));

const logEvent = jest.fn();
const cloud = jest.spyOn(globalThis, 'fetch');
const answer = (status: number) =>
  cloud.mockResolvedValueOnce(new Response('{"id":"phone-1"}', { status }));
const known = { deviceId: 'name', generatedId: 'phone-1', userToken: 'token' };
const activate = (change = {}) => activateDevice({ userToken: 'token', logEvent, ...change });
const events = () => logEvent.mock.calls.map(([name]) => name);

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  lock.clearMobileKey = jest.fn(async () => {});
  lock.getPublicKey = async () => 'public';
  lock.getOrFetchMobileKey = jest.fn(async () => {});
});

test('fetches the key without registering the phone when the phone is already registered', async () => {
  expect(await activate({ ...known, reference: '555' })).toEqual(known);
  expect(lock.getOrFetchMobileKey).toHaveBeenCalledWith('token', 'phone-1', '555');
  expect(cloud).not.toHaveBeenCalled();
});

test('repeats a failed registration of the phone with the same name', async () => {
  answer(500);
  answer(200);
  const activating = activate({ reference: 'PERSONAL' });
  await jest.advanceTimersByTimeAsync(2000);
  const key = await activating;
  expect(key?.generatedId).toBe('phone-1');
  const names = cloud.mock.calls.map(
    ([, request]) => JSON.parse(String(request?.body)).device_name,
  );
  expect(names).toEqual([key?.deviceId, key?.deviceId]);
  expect(lock.getOrFetchMobileKey).toHaveBeenCalledWith('token', 'phone-1', null);
});

test.each([401, 403])(
  'doesn’t repeat the registration of the phone when the response has the status %i',
  async status => {
    answer(status);
    const outcome = activate().catch((failure: Error) => failure);
    await jest.advanceTimersByTimeAsync(4000);
    expect(await outcome).toBeInstanceOf(TokenRefused);
    expect(cloud).toHaveBeenCalledTimes(1);
  },
);

test('fetches the key even if the lock provider responds only after 10 seconds', async () => {
  cloud.mockImplementationOnce(
    (_, request) =>
      new Promise((resolve, reject) => {
        request?.signal?.addEventListener('abort', reject);
        setTimeout(resolve, 10_000, new Response('{"id":"phone-1"}'));
      }),
  );
  const activating = activate();
  await jest.advanceTimersByTimeAsync(10_000);
  expect((await activating)?.generatedId).toBe('phone-1');
});

test('stops registering the phone after three failures, even if one of them is a timeout', async () => {
  answer(500);
  cloud.mockImplementationOnce(
    (_, request) => new Promise((_, reject) => request?.signal?.addEventListener('abort', reject)),
  );
  answer(500);
  const activating = activate();
  await jest.advanceTimersByTimeAsync(30_000);
  expect(cloud).toHaveBeenCalledTimes(3);
  expect(await activating).toBeUndefined();
  expect(events()).toEqual(Array(3).fill('LockProviderAPIError'));
});

test('doesn’t register the phone when the lock SDK returns no public key', async () => {
  lock.getPublicKey = async () => null;
  expect(await activate()).toBeUndefined();
  expect(events()).toEqual(['LockProviderSDKError']);
  expect(cloud).not.toHaveBeenCalled();
});

test('fetches only one key at a time, and can fetch the next one after a failure', async () => {
  lock.getOrFetchMobileKey = jest.fn().mockRejectedValueOnce(new Error('busy'));
  const first = activate(known);
  expect(await activate(known)).toBeUndefined();
  await expect(first).rejects.toThrow('busy');
  expect(await activate(known)).toEqual(known);
});

test.each([
  ['the guest’s own key', 'PERSONAL', undefined, [[null]]],
  ['a shared key', '555', known, []],
])(
  'signing out while a key is being fetched deletes only the guest’s own key: %s',
  async (_, reference, key, cleared) => {
    const guest = jest.spyOn(TokenManager, 'getUUID').mockReturnValue('u-finn');
    lock.getOrFetchMobileKey = async () => void guest.mockReturnValue('u-anna');
    expect(await activate({ ...known, reference })).toEqual(key);
    expect(jest.mocked(lock.clearMobileKey).mock.calls).toEqual(cleared);
  },
);
