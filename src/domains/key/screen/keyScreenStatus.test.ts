import { getKeyScreenStatus } from './keyScreenStatus';

/** A guest in the middle of a stay. */
const situation = {
  isChecked: true,
  conditionsMet: true,
  isOnline: true,
  activated: true,
  activating: false,
  demoMode: false,
  tokenExpired: false,
  appUpdateAvailable: false,
  keyExpired: false,
  accommodationReady: true,
  isArrivalDay: false,
  keyReady: true,
  knowsReadyTime: true,
};
const opened = { lockState: 'opened' } as const;
const rejected = { lockState: 'rejected' } as const;
const missing = { activated: false };
const coming = { activated: false, activating: true };
const early = { accommodationReady: false, keyReady: false };

test.each([
  ['during the stay', {}, 'keyActive', 'active'],
  ['a door that opens', { ...opened, lockType: 'SaltoOne' }, 'success.SaltoOne', 'active'],
  [
    'a facility’s door',
    { ...opened, lockType: 'FacilitiesOnly' },
    'success.SaltoWallReader',
    'active',
  ],
  [
    'a door that opens, whatever else',
    { ...opened, isChecked: false, isOnline: false },
    'success.SaltoWallReader',
    'active',
  ],
  ['a door that does not', rejected, 'failure', 'active'],
  [
    'before the first look',
    { isChecked: false, conditionsMet: false },
    'checkingConditions',
    'working',
  ],
  ['with open tasks', { conditionsMet: false, ...missing }, 'pendingTasks', 'blocked'],
  [
    'without a key or a connection',
    { ...missing, isOnline: false, tokenExpired: true },
    'noInternet',
    'error',
  ],
  ['without a connection, but with a key', { isOnline: false }, 'keyActive', 'active'],
  [
    'when the lock provider wants a sign-in',
    { ...missing, tokenExpired: true, appUpdateAvailable: true },
    'tokenExpired',
    'blocked',
  ],
  [
    'with a newer version of the app',
    { ...missing, appUpdateAvailable: true },
    'updateAvailable',
    'error',
  ],
  ['without a key', missing, 'activationFailed', 'error'],
  ['without a key, in a demo', { ...missing, demoMode: true }, 'keyActive', 'active'],
  ['while the key is on its way', coming, 'keyPreparing', 'working'],
  ['on its way without a connection', { ...coming, isOnline: false }, 'noInternet', 'error'],
  ['after the stay', { keyExpired: true, ...early }, 'keyExpired', 'unavailable'],
  [
    'after the stay, with Bluetooth off and no key',
    { keyExpired: true, conditionsMet: false, ...missing },
    'keyExpired',
    'unavailable',
  ],
  [
    'on the arrival day, with the pool open',
    { ...early, isArrivalDay: true, keyReady: true },
    'keyActive',
    'active',
  ],
  [
    'on it, before the first door',
    { ...early, isArrivalDay: true },
    'beforeStay.arrivalDay',
    'unavailable',
  ],
  [
    'on it, with nothing known',
    { ...early, isArrivalDay: true, knowsReadyTime: false },
    'beforeStay',
    'unavailable',
  ],
  ['before the stay', early, 'beforeStay', 'unavailable'],
])('%s', (_, change, expected, state) => {
  const status = getKeyScreenStatus({ ...situation, ...change });
  const words = (status.text ?? status.title).replace(/^app\.key\.status\.|\.(text|title)$/g, '');
  expect([words, status.state]).toEqual([expected, state]);
});

test.each([
  [
    'who has to sign in again',
    { ...missing, tokenExpired: true },
    're-authenticate key-instructions key-issue',
  ],
  ['whose app is too old', { ...missing, appUpdateAvailable: true }, 'update'],
  ['who got no key', missing, 're-authenticate key-instructions key-issue'],
  ['whose door stays closed', rejected, 'doors key-instructions key-issue'],
  ['whose house is not ready', early, 'doors key-instructions'],
  ['whose key works', {}, 'doors'],
])('a guest %s finds a way on', (_, change, expected) => {
  const { showsDoors, rows } = getKeyScreenStatus({ ...situation, ...change });
  expect([...(showsDoors ? ['doors'] : []), ...rows].join(' ')).toBe(expected);
});
