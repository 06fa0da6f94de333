/**
 * A phone beneath the real adapters. It asks its guest only what its system's version asks, and in
 * that order. There is one for each test file, over every start of the app.
 */
const LOCATION = ['ACCESS_FINE_LOCATION', 'ACCESS_COARSE_LOCATION'];
const AT_ANY_TIME = 'ACCESS_BACKGROUND_LOCATION';
const BLUETOOTH = ['BLUETOOTH_CONNECT', 'BLUETOOTH_SCAN'];

function makePhone() {
  const granted = new Set<string>();
  const phone = {
    /** Android's; none is an iPhone. */
    apiLevel: undefined as number | undefined,
    granted,
    hasBluetooth: true,
    hasLocation: true,
    /** What a dialog has asked the guest, who always agrees. */
    questions: [] as string[],

    /** A lock at hand hears the phone only with every right that its system wants. */
    findsDoors() {
      const level = phone.apiLevel ?? 0;
      const needed = level < 31 ? LOCATION : BLUETOOTH;
      return (
        phone.hasBluetooth &&
        needed.every(right => granted.has(right)) &&
        (level >= 31 || phone.hasLocation)
      );
    },
  };

  const nameOf = (permission: string) => permission.split('.').at(-1) ?? '';
  const exists = (name: string) =>
    BLUETOOTH.includes(name)
      ? (phone.apiLevel ?? 0) >= 31
      : name !== AT_ANY_TIME || (phone.apiLevel ?? 0) >= 29;
  const check = (name: string) =>
    !exists(name) ? 'unavailable' : granted.has(name) ? 'granted' : 'denied';
  const answersOf = (permissions: string[]) =>
    Object.fromEntries(permissions.map(permission => [permission, check(nameOf(permission))]));

  function request(permissions: string[]) {
    const names = permissions.map(nameOf).filter(name => check(name) === 'denied');
    const hasPlace = LOCATION.some(right => granted.has(right));
    const isIgnored =
      (names.includes(AT_ANY_TIME) && (!hasPlace || names.length > 1)) ||
      (names.includes('ACCESS_FINE_LOCATION') && !permissions.some(it => it.includes('COARSE')));
    if (!isIgnored) {
      for (const name of names) granted.add(name);
      phone.questions.push(...names);
    }
    return answersOf(permissions);
  }

  const modules = {
    'react-native-permissions': {
      checkMultiple: async (permissions: string[]) => answersOf(permissions),
      requestMultiple: async (permissions: string[]) => request(permissions),
    },
    'react-native-ble-manager': {
      checkState: async () => (phone.hasBluetooth ? 'on' : 'off'),
      async enableBluetooth() {
        if (exists('BLUETOOTH_CONNECT') && !granted.has('BLUETOOTH_CONNECT')) {
          throw new Error('Error starting enable bluetooth activity');
        }
        phone.hasBluetooth = true;
      },
    },
    'expo-location': {
      Accuracy: {},
      hasServicesEnabledAsync: async () => phone.hasLocation,
      async enableNetworkProviderAsync() {
        phone.hasLocation = true;
      },
    },
  };
  return Object.assign(phone, { modules });
}

const shared = globalThis as { playedPhone?: ReturnType<typeof makePhone> };
shared.playedPhone ??= makePhone();
export const phone = shared.playedPhone;
