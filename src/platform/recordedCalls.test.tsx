import { recordCalls, takeRecordedCalls } from '../../scripts/jest/recordedCalls';
import type { Permission } from './permissions';

const done = async () => {};
/**
 * Returns functions that do the same as the given ones and record their calls. Pass the result to
 * `Object.assign` to replace single functions of a library, such as `Linking.openURL`.
 */
const noted = <Members extends object>(members: Members) => {
  const library = recordCalls({ ...members });
  return Object.fromEntries(Object.keys(members).map(name => [name, library[name]]));
};

const coords = { latitude: 52.1, longitude: 5.6, accuracy: 10 };
const credentials = { username: 'anna', password: 'secret' };
const hunt = {
  title: 'Hunt',
  startDate: new Date(0),
  endDate: new Date(3_600_000),
  location: 'Hall',
  notes: 'Free',
  alarms: [{ relativeOffset: -15 }],
};
const own = { allowsModifications: true };
const { createEvent } = noted({ createEvent: async () => ({ id: 'e1' }) });

/**
 * Mocked libraries that the adapters use. They simulate a phone on which the guest grants all
 * permissions.
 */
const libraries: Record<string, Record<string, unknown>> = {
  expo: { reloadAppAsync: done },
  'expo-application': { getAndroidId: () => 'a1', getIosIdForVendorAsync: async () => 'i1' },
  'expo-audio': {
    setAudioModeAsync: done,
    createAudioPlayer: () => recordCalls({ addListener() {}, seekTo: done }),
  },
  'expo-calendar': {
    getCalendarPermissions: async () => ({ granted: false }),
    requestCalendarPermissions: async () => ({ granted: true }),
    getDefaultCalendarSync: () => ({ createEvent }),
    getCalendars: async () => [own, { ...own, isPrimary: true, createEvent }],
  },
  'expo-clipboard': { setStringAsync: done },
  'expo-device': { deviceType: 2, DeviceType: { PHONE: 1, TABLET: 2 }, isDevice: true },
  'expo-localization': { getLocales: () => [{ languageTag: 'de-BE', regionCode: 'BE' }] },
  'expo-location': {
    hasServicesEnabledAsync: async () => true,
    getCurrentPositionAsync: async () => ({ coords }),
    watchPositionAsync: async () => recordCalls(),
  },
  'expo-notifications': {
    setNotificationHandler: ({ handleNotification }: { handleNotification(): Promise<object> }) =>
      handleNotification().then(Object(recordCalls()).whileOpen),
  },
  'expo-splash-screen': { preventAutoHideAsync: done },
  'expo-store-review': {},
  'expo-task-manager': {
    isTaskRegisteredAsync: async () => true,
    getTaskOptionsAsync: async () => ({ regions: [{ identifier: 'a' }, { identifier: 'b' }] }),
  },
  'react-native-ble-manager': { default: recordCalls({ checkState: async () => 'on' }) },
  'react-native-keychain': {
    setInternetCredentials: async () => true,
    setGenericPassword: async () => true,
    getInternetCredentials: async () => credentials,
    getGenericPassword: async () => credentials,
  },
  'react-native-permissions': {
    PERMISSIONS: jest.requireActual('react-native-permissions/mock').PERMISSIONS,
    checkNotifications: async () => ({ status: 'granted' }),
    requestNotifications: async () => ({ status: 'granted' }),
    checkMultiple: async () => ({ it: 'denied' }),
    requestMultiple: async () => ({ it: 'granted' }),
    openSettings: done,
  },
  '@react-native-firebase/analytics': { getAnalytics: () => 'kit' },
  '@react-native-firebase/crashlytics': { getCrashlytics: () => 'kit' },
  '@react-native-firebase/remote-config': {
    getRemoteConfig: () => recordCalls(),
    getNumber: () => 7,
    getString: () => 'seven',
  },
  '@react-native-firebase/messaging': {
    getMessaging: () => 'kit',
    getToken: async () => 'token',
    onMessage(_: unknown, listener: (message: object) => void) {
      listener({ data: {} });
      listener({
        notification: { title: 'Rain', body: 'Bring a coat', android: { channelId: 'news' } },
      });
    },
  },
};

type Asked = [name: string, ...given: unknown[]][];
interface Row {
  what: string;
  act: () => unknown;
  asked: Asked;
  /** Expected calls on Android, if they differ from those on iOS. */
  onAndroid?: Asked;
}
/** Name under which the adapter’s return value is added to the list of recorded calls. */
const ANSWER = 'answer';

const regions: Asked = [
  ['isTaskRegisteredAsync', 'OnGeofenceEvent'],
  ['getTaskOptionsAsync', 'OnGeofenceEvent'],
];
const access = { accessible: 'ACCESSIBLE.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY' };

/**
 * Returns the test case for requesting a permission. `iphone` and `android` are the names of this
 * permission on the two systems.
 */
const right = (name: Permission, iphone: string[], android: string[]): Row => {
  const ask = (names: string[], answer: string): Asked => [
    ['checkMultiple', names],
    ['requestMultiple', names],
    [ANSWER, answer],
  ];
  return {
    what: `permissions.request prompts for ${name}`,
    act: async () => (await import('./permissions')).permissions.request(name),
    asked: ask(
      iphone.map(it => `ios.permission.${it}`),
      'granted',
    ),
    onAndroid: ask(
      android.map(it => `android.permission.${it}`),
      'granted',
    ),
  };
};

const whileOpen = {
  shouldShowBanner: true,
  shouldShowList: true,
  shouldPlaySound: true,
  shouldSetBadge: false,
};
const start: Asked = [
  ['setNotificationHandler', expect.anything()],
  ['whileOpen', whileOpen],
  ['preventAutoHideAsync'],
  ['setOptions', { fade: true, duration: 100 }],
  ['getMessaging'],
  ['setBackgroundMessageHandler', 'kit'],
];

const rows: Row[] = [
  {
    what: 'start keeps the splash image and shows notifications while the app is open',
    async act() {
      (await import('./start')).start('app');
      (await import('./splash')).splash.hide();
    },
    asked: [...start, ['hide']],
    onAndroid: [
      ...start,
      ['onMessage', 'kit'],
      // Firebase passes a push notification to the app, and the app shows it with these two calls.
      ['checkNotifications'],
      [
        'scheduleNotificationAsync',
        { content: { title: 'Rain', body: 'Bring a coat' }, trigger: { channelId: 'news' } },
      ],
      ['hide'],
    ],
  },
  {
    what: 'notifications are shown in their channel',
    async act() {
      const { notifications } = await import('./notifications');
      await notifications.createChannel({ id: 'arrival', name: 'Arrival', sound: 'bird.wav' });
      await notifications.post({ title: 'Welcome', body: 'Check in', channelId: 'arrival' });
      return notifications.getPushToken();
    },
    asked: [
      [
        'setNotificationChannelAsync',
        'arrival',
        { name: 'Arrival', sound: 'bird.wav', importance: 'AndroidImportance.HIGH' },
      ],
      ['checkNotifications'],
      [
        'scheduleNotificationAsync',
        { content: { title: 'Welcome', body: 'Check in' }, trigger: { channelId: 'arrival' } },
      ],
      ['getMessaging'],
      ['getToken', 'kit'],
      [ANSWER, 'token'],
    ],
  },
  {
    what: 'bluetooth returns the state and asks the guest to turn it on',
    async act() {
      const { bluetooth } = await import('./bluetooth');
      await bluetooth.requestEnable();
      return bluetooth.getState();
    },
    asked: [
      ['requestEnableBluetooth'],
      ['start', { showAlert: false }],
      ['checkState'],
      [ANSWER, 'PoweredOn'],
    ],
    onAndroid: [['enableBluetooth'], ['checkState'], [ANSWER, 'PoweredOn']],
  },
  {
    what: 'lock passes the ids of phone and key to the SDK',
    async act() {
      const { lock } = await import('./lock');
      await lock.getPublicKey('phone');
      await lock.getOrFetchMobileKey('token', 'id', 'booking');
      await lock.openDoor('phone', 'id', 'token', 'booking');
      await lock.clearMobileKey('booking');
      return lock.hasMobileKey('booking');
    },
    asked: [
      ['getPublicKey', 'phone'],
      ['getOrFetchMobileKey', 'token', 'id', 'booking'],
      ['openDoor', 'phone', 'id', 'token', 'booking'],
      ['clearMobileKey', 'booking'],
      ['hasMobileKey', 'booking'],
      [ANSWER, true],
    ],
  },
  {
    what: 'calendar.save stores all fields of the event',
    async act() {
      const { calendar } = await import('./calendar');
      await calendar.requestAccess();
      const time = { start: 0, end: 3600 };
      return calendar.save({ title: 'Hunt', time, location: 'Hall', notes: 'Free', alarm: 15 });
    },
    asked: [
      ['getCalendarPermissions', true],
      ['requestCalendarPermissions', true],
      ['getDefaultCalendarSync'],
      ['createEvent', hunt],
      [ANSWER, 'e1'],
    ],
    onAndroid: [
      ['getCalendarPermissions', true],
      ['requestCalendarPermissions', true],
      ['getCalendars', 'EntityTypes.EVENT'],
      ['createEvent', hunt],
      [ANSWER, 'e1'],
    ],
  },
  {
    what: 'geofenceService adds and removes geofences',
    async act() {
      const { geofenceService } = await import('./geofence');
      await geofenceService.add({ id: 'c', lat: 52.1, lng: 5.6, radius: 500 });
      await geofenceService.remove('a');
      await geofenceService.removeAll();
      return geofenceService.getRegisteredGeofences();
    },
    asked: [
      ...regions,
      [
        'startGeofencingAsync',
        'OnGeofenceEvent',
        [
          { identifier: 'a' },
          { identifier: 'b' },
          { identifier: 'c', latitude: 52.1, longitude: 5.6, radius: 500 },
        ],
      ],
      ['hasServicesEnabledAsync'],
      ...regions,
      ['startGeofencingAsync', 'OnGeofenceEvent', [{ identifier: 'b' }]],
      ['hasServicesEnabledAsync'],
      ...regions,
      ['stopGeofencingAsync', 'OnGeofenceEvent'],
      ['hasServicesEnabledAsync'],
      ...regions,
      [ANSWER, ['a', 'b']],
    ],
  },
  {
    what: 'location uses high accuracy and stops when nobody listens',
    async act() {
      const { location } = await import('./location');
      location.watchPosition(10, () => {})();
      return location.getPosition();
    },
    asked: [
      [
        'watchPositionAsync',
        { accuracy: 'Accuracy.High', distanceInterval: 10, mayShowUserSettingsDialog: false },
      ],
      ['getCurrentPositionAsync', { accuracy: 'Accuracy.High' }],
      ['remove'],
      [ANSWER, coords],
    ],
  },
  {
    what: 'location.requestEnable opens the system’s prompt or settings',
    act: async () => (await import('./location')).location.requestEnable(),
    asked: [['openSettings']],
    onAndroid: [['enableNetworkProviderAsync']],
  },
  {
    what: 'secureStore limits the values to this phone after its first unlock',
    async act() {
      const { secureStore } = await import('./secureStore');
      await secureStore.set('token', 'abc');
      await secureStore.setCredentials('account', credentials);
      const kept = [await secureStore.get('token'), await secureStore.getCredentials('account')];
      await secureStore.remove('token');
      await secureStore.removeCredentials('account');
      return kept;
    },
    asked: [
      ['setInternetCredentials', 'token', 'token', 'abc', access],
      ['setGenericPassword', 'anna', 'secret', { service: 'account', ...access }],
      ['getInternetCredentials', 'token'],
      ['getGenericPassword', { service: 'account' }],
      ['resetInternetCredentials', { server: 'token' }],
      ['resetGenericPassword', { service: 'account' }],
      [ANSWER, ['secret', credentials]],
    ],
  },
  {
    what: 'loadSound plays from the beginning, even in silent mode',
    async act() {
      const { loadSound } = await import('./sound');
      const sound = loadSound('party.mp3');
      sound.prepare(0.5);
      sound.play(() => {});
    },
    asked: [
      ['setAudioModeAsync', { playsInSilentMode: true }],
      ['createAudioPlayer', 'party.mp3'],
      ['addListener', 'playbackStatusUpdate'],
      ['pause'],
      ['seekTo', 0],
      ['volume =', 0.5],
      ['play'],
    ],
  },
  {
    what: 'deviceInfo returns the properties of the phone',
    async act() {
      const { deviceInfo } = await import('./deviceInfo');
      const { isTablet, locale, country, getUniqueId, isEmulator } = deviceInfo;
      return [isTablet(), locale(), country(), await getUniqueId(), isEmulator];
    },
    asked: [
      ['getLocales'],
      ['getLocales'],
      ['getIosIdForVendorAsync'],
      [ANSWER, [true, 'de-BE', 'BE', 'i1', false]],
    ],
    onAndroid: [
      ['getLocales'],
      ['getLocales'],
      ['getAndroidId'],
      [ANSWER, [true, 'de-BE', 'BE', 'a1', false]],
    ],
  },
  {
    what: 'texts, calls and messages are passed to other apps',
    async act() {
      (await import('./clipboard')).copyText('1234');
      const { links } = await import('./links');
      if (await links.canOpen('whatsapp://send')) links.open('tel:112');
      (await import('./review')).askForReview();
      (await import('./restart')).restart();
      (await import('./permissions')).permissions.openSettings();
      return (await import('./share')).share({ title: 'Key', subject: 'Your key', message: 'x' });
    },
    asked: [
      ['setStringAsync', '1234'],
      ['canOpenURL', 'whatsapp://send'],
      ['openURL', 'tel:112'],
      ['requestReview'],
      ['reloadAppAsync'],
      ['openSettings'],
      ['share', { title: 'Key', message: 'x' }, { subject: 'Your key', dialogTitle: 'Key' }],
      [ANSWER, true],
    ],
  },
  {
    what: 'analytics stops when the guest has turned it off',
    async act() {
      const { analytics, crashReports } = await import('./reporting');
      analytics.logEvent('key_open', { door: 1 });
      analytics.logScreenView('Start');
      analytics.setUserProperty('park', 'PKA');
      analytics.setCollectionEnabled(false);
      analytics.logEvent('key_open');
      analytics.logScreenView('Start');
      analytics.setUserProperty('park', 'PKB');
      crashReports.record('broken', 'StartError');
    },
    asked: [
      ['getAnalytics'],
      ['getCrashlytics'],
      ['logEvent', 'kit', 'key_open', { door: 1 }],
      ['logScreenView', 'kit', { screen_name: 'Start', screen_class: 'Start' }],
      ['setUserProperty', 'kit', 'park', 'PKA'],
      ['setAnalyticsCollectionEnabled', 'kit', false],
      ['recordError', 'kit', new Error('broken'), 'StartError'],
    ],
  },
  {
    what: 'remoteConfig returns values and accepts defaults',
    async act() {
      const { remoteConfig } = await import('./remoteConfig');
      await remoteConfig.setMinimumFetchInterval(1000);
      await remoteConfig.setDefaults({ minimum: 7 });
      return [remoteConfig.getNumber('minimum'), remoteConfig.getString('minimum')];
    },
    asked: [
      ['getRemoteConfig'],
      ['settings =', { minimumFetchIntervalMillis: 1000 }],
      ['defaultConfig =', { minimum: 7 }],
      ['getNumber', expect.anything(), 'minimum'],
      ['getString', expect.anything(), 'minimum'],
      [ANSWER, [7, 'seven']],
    ],
  },
  right('location', ['LOCATION_WHEN_IN_USE'], ['ACCESS_FINE_LOCATION', 'ACCESS_COARSE_LOCATION']),
  right('roughLocation', ['LOCATION_WHEN_IN_USE'], ['ACCESS_COARSE_LOCATION']),
  right('backgroundLocation', ['LOCATION_ALWAYS'], ['ACCESS_BACKGROUND_LOCATION']),
  right('microphone', ['MICROPHONE'], ['RECORD_AUDIO']),
  right('bluetooth', [], ['BLUETOOTH_CONNECT', 'BLUETOOTH_SCAN']),
];

describe.each(['ios', 'android'] as const)('on %s,', system => {
  beforeAll(() => {
    jest.resetModules();
    globalThis.fetch = async () => new Response();
    jest.doMock('./operatorServices', () => ({ isLinked: true }));
    for (const name in libraries) jest.doMock(name, () => recordCalls(libraries[name]));
    const native: typeof import('react-native') = require('react-native');
    native.Platform.OS = system;
    native.NativeModules.RNSaltoKS = recordCalls({ hasMobileKey: async () => true });
    Object.assign(
      native.Linking,
      noted({ canOpenURL: async () => true, openURL: done, openSettings: done }),
    );
    Object.assign(native.Share, noted({ share: async () => ({ action: 'sharedAction' }) }));
  });

  test.each(rows)('makes the expected native calls: $what', async ({ act, asked, onAndroid }) => {
    takeRecordedCalls();
    const answer = await act();
    // Waits for native calls that the adapter starts without awaiting them.
    await new Promise(setImmediate);
    const all = takeRecordedCalls();
    if (answer !== undefined) all.push([ANSWER, answer]);
    expect(all).toEqual((system === 'android' && onAndroid) || asked);
  });
});
