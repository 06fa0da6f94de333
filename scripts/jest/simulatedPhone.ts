/**
 * This file simulates the native modules of a phone, so that tests can use the real adapters in
 * src/platform/. All tests of a file share one phone, which keeps its state when the app restarts.
 */
const LOCATION = ['ACCESS_FINE_LOCATION', 'ACCESS_COARSE_LOCATION'];
const AT_ANY_TIME = 'ACCESS_BACKGROUND_LOCATION';
const BLUETOOTH = ['BLUETOOTH_CONNECT', 'BLUETOOTH_SCAN'];
const NOTICES = 'POST_NOTIFICATIONS';

interface Region {
  latitude: number;
  longitude: number;
  /** Radius in metres. */
  radius: number;
}
type Task = (event: { data: object; error: null }) => Promise<void>;
/** Approximate number of metres in a degree of latitude or longitude. */
const METRES = 100_000;
const ENTER = 1;
/**
 * `SLOW` is the time that it takes to read a stored value, in milliseconds. `SEARCH` is the time
 * until the phone has found its position.
 */
const SLOW = 5;
const SEARCH = 500;

function makePhone() {
  const granted = new Set<string>();
  const phone = {
    /** Version of the Android API. It is undefined on an iPhone. */
    apiLevel: undefined as number | undefined,
    granted,
    hasBluetooth: true,
    hasLocation: true,
    isLocked: false,
    /** Number of times that the phone will reject new geofences. */
    refusals: 0,
    regions: [] as Region[],
    /**
     * Number of position watches that the app hasn't stopped yet. Each of them uses the battery.
     */
    watches: 0,
    /** Latest link that the app hasn't opened yet. It is kept when the app restarts. */
    link: null as string | null,

    /**
     * Returns whether the phone can find a lock. The permissions that this requires depend on the
     * Android version.
     */
    findsDoors() {
      const level = phone.apiLevel ?? 0;
      const needed = level < 31 ? LOCATION : BLUETOOTH;
      return (
        phone.hasBluetooth &&
        needed.every(right => granted.has(right)) &&
        (level >= 31 || phone.hasLocation)
      );
    },

    /**
     * Moves the phone. Entering a geofence runs the app's task for it, even if the app is closed.
     */
    async goTo(latitude: number, longitude: number) {
      const isNear = (region: Region) =>
        Math.hypot(region.latitude - latitude, region.longitude - longitude) * METRES <
        region.radius;
      for (const region of phone.regions.filter(isNear)) {
        await task?.({ data: { eventType: ENTER, region }, error: null });
      }
    },

    /** Opens a link in the app, as a web page or another app does. */
    openLink(url: string) {
      phone.link = url;
      for (const tell of linkListeners) tell({ url });
    },

    /**
     * Simulates that the app has just been updated. All entries are then still in the storage that
     * the earlier version used.
     */
    updateApp() {
      for (const entry of entries) earlier.set(...entry);
      entries.clear();
    },
  };
  const linkListeners = new Set<(event: { url: string }) => void>();
  let task: Task | undefined;
  const entries = new Map<string, string>();
  const earlier = new Map<string, string>();
  const keychain = new Map<string, { password: string; accessible: string }>();

  const nameOf = (permission: string) => permission.split('.').at(-1) ?? '';
  const since: Record<string, number> = {
    [AT_ANY_TIME]: 29,
    ...Object.fromEntries(BLUETOOTH.map(name => [name, 31])),
    [NOTICES]: 33,
  };
  const exists = (name: string) => (phone.apiLevel ?? 0) >= (since[name] ?? 0);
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
    // The guest accepts all permissions that the phone prompts for.
    if (!isIgnored) for (const name of names) granted.add(name);
    return answersOf(permissions);
  }

  const modules = {
    'react-native-permissions': {
      checkMultiple: async (permissions: string[]) => answersOf(permissions),
      requestMultiple: async (permissions: string[]) => request(permissions),
      async requestNotifications() {
        request([NOTICES]);
        return { status: 'granted' };
      },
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
      async watchPositionAsync() {
        phone.watches += 1;
        await new Promise(resolve => setTimeout(resolve, SEARCH));
        return {
          remove() {
            phone.watches -= 1;
          },
        };
      },
      GeofencingEventType: { Enter: ENTER },
      async startGeofencingAsync(_: string, regions: Region[]) {
        if (phone.refusals-- > 0) throw new Error('Too many geofences');
        phone.regions = regions;
      },
      async stopGeofencingAsync() {
        phone.regions = [];
      },
    },
    'expo-task-manager': {
      defineTask(_: string, run: Task) {
        task = run;
      },
      isTaskRegisteredAsync: async () => phone.regions.length > 0,
      getTaskOptionsAsync: async () => ({ regions: phone.regions }),
    },
    'expo-linking': {
      getLinkingURL: () => phone.link,
      clearInitialURL() {
        phone.link = null;
      },
    },
    'react-native-keychain': {
      ACCESSIBLE: {
        WHEN_UNLOCKED: 'unlocked',
        WHEN_UNLOCKED_THIS_DEVICE_ONLY: 'unlocked',
        AFTER_FIRST_UNLOCK: 'always',
        AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY: 'always',
      },
      async setInternetCredentials(
        key: string,
        _: string,
        password: string,
        { accessible = 'unlocked' } = {},
      ) {
        keychain.set(key, { password, accessible });
        return true;
      },
      async getInternetCredentials(key: string) {
        const entry = keychain.get(key);
        if (phone.isLocked && entry?.accessible === 'unlocked')
          throw new Error('The keychain is locked');
        return entry ?? false;
      },
    },
    'react-native-mmkv': {
      createMMKV: () => ({
        set: (key: string, value: string) => void entries.set(key, value),
        getString: (key: string) => entries.get(key),
        remove: (key: string) => entries.delete(key),
        getAllKeys: () => [...entries.keys()],
      }),
    },
    '@react-native-async-storage/async-storage': {
      getAllKeys: async () => [...earlier.keys()],
      async getItem(key: string) {
        await new Promise(resolve => setTimeout(resolve, SLOW));
        return earlier.get(key) ?? null;
      },
      removeItem: async (key: string) => void earlier.delete(key),
    },
  };
  /** Mocked functions of React Native's `Linking`. Tests put them into the real object. */
  const linking = {
    addEventListener(_: string, tell: (event: { url: string }) => void) {
      linkListeners.add(tell);
      return { remove: () => linkListeners.delete(tell) };
    },
    openURL: async (url: string) => phone.openLink(url),
  };
  return Object.assign(phone, { modules, linking });
}

const shared = globalThis as { playedPhone?: ReturnType<typeof makePhone> };
shared.playedPhone ??= makePhone();
export const phone = shared.playedPhone;
