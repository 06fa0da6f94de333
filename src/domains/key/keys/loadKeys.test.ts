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

/** The lock's kit of a phone that holds the guest's own key, does not, or does not answer. */
const kit = (ownKey: boolean | Error) => {
  lock.clearMobileKey = jest.fn(async () => {});
  lock.hasMobileKey = async () => {
    if (ownKey instanceof Error) throw ownKey;
    return ownKey;
  };
};

beforeEach(() => secureStore.set('salto_user_tokens', '{"PERSONAL":"new token","555":"shared"}'));

test('the own key of earlier versions is put together from its three entries', async () => {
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

test('a stored own key stays, with its token from the keychain', async () => {
  kit(true);
  const keys = await loadKeys({ ...stored, keys: { PERSONAL } }, true);
  expect(keys).toEqual({ PERSONAL: { ...PERSONAL, saltoUserToken: 'new token' } });
});

test('a key that the phone no longer holds is dropped, the shared ones stay', async () => {
  kit(false);
  const keys = await loadKeys({ ...stored, keys: { ...stored.keys, PERSONAL } }, true);
  expect(Object.keys(keys)).toEqual(['555']);
});

test('nobody opens a door with the key of a guest who has signed out', async () => {
  kit(true);
  expect(await loadKeys({ ...stored, keys: { PERSONAL } }, false)).toEqual({});
  expect(lock.clearMobileKey).toHaveBeenCalledWith(null);
});

test('a kit that does not answer costs no key', async () => {
  kit(new Error('busy'));
  expect(await loadKeys({ ...stored, keys: { PERSONAL } }, true)).toHaveProperty('PERSONAL');
  expect(await loadKeys(stored, true)).not.toHaveProperty('PERSONAL');
});

test.each([
  ['gives it up', null, undefined],
  ['holds on to it', new Error('busy'), {}],
])('a shared key outlives its booking only while the kit %s', async (_, failure, expected) => {
  kit(false);
  if (failure) lock.clearMobileKey = jest.fn().mockRejectedValue(failure);
  const keys = await loadKeys({ ...stored, metaReservations: [] }, true);
  expect(lock.clearMobileKey).toHaveBeenCalledWith('555');
  expect(keys['555']).toEqual(expected);
});

test('the code of a shared key comes from the keychain, or from where earlier versions left it', async () => {
  const record = { bookingReference: '123', sharedKeys: {} };
  await secureStore.set('key_share_code', 'secret');
  expect(await loadKeyShare(record)).toEqual({ ...record, shareCode: 'secret' });
  expect(await loadKeyShare({ ...record, shareCode: 'old' })).toMatchObject({ shareCode: 'old' });
});

test('a shared key stays when nobody can tell which bookings were shared', async () => {
  kit(false);
  expect(await loadKeys({ ...stored, metaReservations: null }, true)).toHaveProperty('555');
  expect(lock.clearMobileKey).not.toHaveBeenCalled();
});

test('a kit that never answers does not hold the start', async () => {
  jest.useFakeTimers();
  kit(true);
  lock.hasMobileKey = () => new Promise(() => {});
  const loading = loadKeys({ ...stored, keys: { PERSONAL } }, true);
  await jest.advanceTimersByTimeAsync(5000);
  expect(await loading).toHaveProperty('PERSONAL');
  jest.useRealTimers();
});
