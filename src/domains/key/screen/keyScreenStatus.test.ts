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
  ['during the stay', {}, 'keyActive', 'active'],
  ['after a door has opened', { ...opened, lockType: 'SaltoOne' }, 'success.SaltoOne', 'active'],
  [
    'after a facility’s door has opened',
    { ...opened, lockType: 'FacilitiesOnly' },
    'success.SaltoWallReader',
    'active',
  ],
  [
    'after a door has opened, even when the phone is offline',
    { ...opened, isChecked: false, isOnline: false },
    'success.SaltoWallReader',
    'active',
  ],
  ['after a door has stayed closed', rejected, 'failure', 'active'],
  [
    'before the first check',
    { isChecked: false, conditionsMet: false },
    'checkingConditions',
    'working',
  ],
  ['with open tasks', { conditionsMet: false, ...missing }, 'pendingTasks', 'blocked'],
  [
    'without a key when the phone is offline',
    { ...missing, isOnline: false, tokenExpired: true },
    'noInternet',
    'error',
  ],
  ['with a key when the phone is offline', { isOnline: false }, 'keyActive', 'active'],
  [
    'when the lock provider requires a sign-in',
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
  ['while the key is being fetched', coming, 'keyPreparing', 'working'],
  [
    'while the key is being fetched and the phone is offline',
    { ...coming, isOnline: false },
    'noInternet',
    'error',
  ],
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
    'on the arrival day, before the first door opens',
    { ...early, isArrivalDay: true },
    'beforeStay.arrivalDay',
    'unavailable',
  ],
  [
    'on the arrival day, when the time is unknown',
    { ...early, isArrivalDay: true, knowsReadyTime: false },
    'beforeStay',
    'unavailable',
  ],
  ['before the stay', early, 'beforeStay', 'unavailable'],
])(
  'the key screen shows the right title and icon in this situation: %s',
  (_, change, expected, state) => {
    const status = getKeyScreenStatus({ ...situation, ...change });
    const words = (status.text ?? status.title).replace(/^app\.key\.status\.|\.(text|title)$/g, '');
    expect([words, status.state]).toEqual([expected, state]);
  },
);

test.each([
  [
    'whose sign-in at the lock provider has expired',
    { ...missing, tokenExpired: true },
    're-authenticate key-instructions key-issue',
  ],
  ['with an outdated app', { ...missing, appUpdateAvailable: true }, 'update'],
  ['without a key', missing, 're-authenticate key-instructions key-issue'],
  ['whose door has stayed closed', rejected, 'doors key-instructions key-issue'],
  ['whose accommodation isn’t ready', early, 'doors key-instructions'],
  ['whose key works', {}, 'doors'],
])('the key screen offers the right actions to a guest %s', (_, change, expected) => {
  const { showsDoors, rows } = getKeyScreenStatus({ ...situation, ...change });
  expect([...(showsDoors ? ['doors'] : []), ...rows].join(' ')).toBe(expected);
});
