import { getKeyScreenStatus } from './keyScreenStatus';

/** Situation during a stay, when the key works. Each test case changes some of these values. */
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
  ['during the stay', 'keyActive', 'active', {}],
  ['after a door has opened', 'success.SaltoOne', 'active', { ...opened, lockType: 'SaltoOne' }],
  [
    'after a facility’s door has opened',
    'success.SaltoWallReader',
    'active',
    { ...opened, lockType: 'FacilitiesOnly' },
  ],
  [
    'after a door has opened, even when the phone is offline',
    'success.SaltoWallReader',
    'active',
    { ...opened, isChecked: false, isOnline: false },
  ],
  ['after a door has stayed closed', 'failure', 'active', rejected],
  [
    'before the first check',
    'checkingConditions',
    'working',
    { isChecked: false, conditionsMet: false },
  ],
  ['with open tasks', 'pendingTasks', 'blocked', { conditionsMet: false, ...missing }],
  [
    'without a key when the phone is offline',
    'noInternet',
    'error',
    { ...missing, isOnline: false, tokenExpired: true },
  ],
  ['with a key when the phone is offline', 'keyActive', 'active', { isOnline: false }],
  [
    'when the lock provider requires a sign-in',
    'tokenExpired',
    'blocked',
    { ...missing, tokenExpired: true, appUpdateAvailable: true },
  ],
  [
    'with a newer version of the app',
    'updateAvailable',
    'error',
    { ...missing, appUpdateAvailable: true },
  ],
  ['without a key', 'activationFailed', 'error', missing],
  ['without a key, in a demo', 'keyActive', 'active', { ...missing, demoMode: true }],
  ['while the key is being fetched', 'keyPreparing', 'working', coming],
  [
    'while the key is being fetched and the phone is offline',
    'noInternet',
    'error',
    { ...coming, isOnline: false },
  ],
  ['after the stay', 'keyExpired', 'unavailable', { keyExpired: true, ...early }],
  [
    'after the stay, with Bluetooth off and no key',
    'keyExpired',
    'unavailable',
    { keyExpired: true, conditionsMet: false, ...missing },
  ],
  [
    'on the arrival day, with the pool open',
    'keyActive',
    'active',
    { ...early, isArrivalDay: true, keyReady: true },
  ],
  [
    'on the arrival day, before the first door opens',
    'beforeStay.arrivalDay',
    'unavailable',
    { ...early, isArrivalDay: true },
  ],
  [
    'on the arrival day, when the time is unknown',
    'beforeStay',
    'unavailable',
    { ...early, isArrivalDay: true, knowsReadyTime: false },
  ],
  ['before the stay', 'beforeStay', 'unavailable', early],
])('%s, the key screen shows the text "%s" and the key as %s', (_, expected, state, change) => {
  const status = getKeyScreenStatus({ ...situation, ...change });
  const words = (status.text ?? status.title).replace(/^app\.key\.status\.|\.(text|title)$/g, '');
  expect([words, status.state]).toEqual([expected, state]);
});

test.each([
  [
    'whose sign-in at the lock provider has expired',
    're-authenticate key-instructions key-issue',
    { ...missing, tokenExpired: true },
  ],
  ['with an outdated app', 'update', { ...missing, appUpdateAvailable: true }],
  ['without a key', 're-authenticate key-instructions key-issue', missing],
  ['whose door has stayed closed', 'doors key-instructions key-issue', rejected],
  ['whose accommodation isn’t ready', 'doors key-instructions', early],
  ['whose key works', 'doors', {}],
])('the key screen offers a guest %s these actions: %s', (_, expected, change) => {
  const { showsDoors, rows } = getKeyScreenStatus({ ...situation, ...change });
  expect([...(showsDoors ? ['doors'] : []), ...rows].join(' ')).toBe(expected);
});
