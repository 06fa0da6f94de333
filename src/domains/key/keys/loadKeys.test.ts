import { lock } from '@/platform/lock';
import { secureStore } from '@/platform/secureStore';
import { loadKeyShare, loadKeys } from './loadKeys';

jest.mock('@/platform/lock', () => ({ lock: {} }));

const stored = {
  keys: { '555': { deviceId: 'phone' } },
  metaReservations: [{ bookingReference: '555' }],
  generatedId: 'id',
  deviceId: 'old phone',
  saltoUserToken: 'old token',
};
const PERSONAL = { deviceId: 'phone', generatedId: 'own' };

/**
 * Mocks the lock SDK. `ownKey` is true if the guest's own key is on the phone, and an error if the
 * SDK fails.
 */
const kit = (ownKey: boolean | Error) => {
  lock.clearMobileKey = jest.fn(async () => {});
  lock.hasMobileKey = async () => {
    if (ownKey instanceof Error) throw ownKey;
    return ownKey;
  };
};

beforeEach(() => secureStore.set('salto_user_tokens', '{"PERSONAL":"new token","555":"shared"}'));

test('restores the guest’s own key from the three entries of earlier app versions', async () => {
  kit(true);
  expect(await loadKeys(stored, true)).toEqual({
    '555': { deviceId: 'phone', saltoUserToken: 'shared' },
    PERSONAL: {
      generatedId: 'id',
      deviceId: 'old phone',
      saltoUserToken: 'old token',
    },
  });
});

test('restores the guest’s own key with its token from the keychain', async () => {
  kit(true);
  const keys = await loadKeys({ ...stored, keys: { PERSONAL } }, true);
  expect(keys).toEqual({ PERSONAL: { ...PERSONAL, saltoUserToken: 'new token' } });
});

test('removes only the guest’s own key from the list when it is no longer on the phone', async () => {
  kit(false);
  const keys = await loadKeys({ ...stored, keys: { ...stored.keys, PERSONAL } }, true);
  expect(Object.keys(keys)).toEqual(['555']);
});

test('deletes the guest’s own key from the phone when nobody is signed in', async () => {
  kit(true);
  expect(await loadKeys({ ...stored, keys: { PERSONAL } }, false)).toEqual({});
  expect(lock.clearMobileKey).toHaveBeenCalledWith(null);
});

test('keeps the stored key when the lock SDK fails', async () => {
  kit(new Error('busy'));
  expect(await loadKeys({ ...stored, keys: { PERSONAL } }, true)).toHaveProperty('PERSONAL');
  expect(await loadKeys(stored, true)).not.toHaveProperty('PERSONAL');
});

test.each([
  ['the SDK succeeds', null, undefined],
  ['the SDK fails', new Error('busy'), {}],
])(
  'forgets the key of a removed booking only after the lock SDK has deleted the key: %s',
  async (_, failure, expected) => {
    kit(false);
    if (failure) lock.clearMobileKey = jest.fn().mockRejectedValue(failure);
    const keys = await loadKeys({ ...stored, metaReservations: [] }, true);
    expect(lock.clearMobileKey).toHaveBeenCalledWith('555');
    expect(keys['555']).toEqual(expected);
  },
);

test('reads the code for sharing a key from the keychain, or from the unencrypted storage of earlier versions', async () => {
  const record = { bookingReference: '123', sharedKeys: {} };
  await secureStore.set('key_share_code', 'secret');
  expect(await loadKeyShare(record)).toEqual({ ...record, shareCode: 'secret' });
  expect(await loadKeyShare({ ...record, shareCode: 'old' })).toMatchObject({ shareCode: 'old' });
});

test('keeps a shared key when the shared bookings can’t be read', async () => {
  kit(false);
  expect(await loadKeys({ ...stored, metaReservations: null }, true)).toHaveProperty('555');
  expect(lock.clearMobileKey).not.toHaveBeenCalled();
});

test('uses the stored key when the lock SDK hasn’t responded after 5 seconds', async () => {
  jest.useFakeTimers();
  kit(true);
  lock.hasMobileKey = () => new Promise(() => {});
  const loading = loadKeys({ ...stored, keys: { PERSONAL } }, true);
  await jest.advanceTimersByTimeAsync(5000);
  expect(await loading).toHaveProperty('PERSONAL');
  jest.useRealTimers();
});
