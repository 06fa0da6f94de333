/**
 * Mocks the native modules, because they exist only on a phone. `plugins/host.ts` is mocked, too,
 * because `app.config.ts` imports it and only native builds need it.
 */
jest.mock('../../plugins/host.ts', () => ({ withHost: config => config }));
jest.mock('expo-constants', () => ({
  __esModule: true,
  default: { expoConfig: require('../../app.config.ts').default },
}));
jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);
jest.mock('expo-splash-screen', () => ({
  preventAutoHideAsync: async () => true,
  setOptions() {},
  hide() {},
}));
jest.mock('lottie-react-native', () => ({ __esModule: true, default: 'LottieView' }));
jest.mock('@maplibre/maplibre-react-native', () => ({
  Map: 'Map',
  Camera: 'Camera',
  GeoJSONSource: 'GeoJSONSource',
  Layer: 'Layer',
  Marker: 'Marker',
}));
jest.mock('react-native-blob-util', () => ({}));
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
jest.mock('@react-native-community/netinfo', () =>
  require('@react-native-community/netinfo/jest/netinfo-mock.js'),
);
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('react-native-mmkv', () => ({
  createMMKV() {
    const entries = new Map();
    return {
      set: (key, value) => void entries.set(key, value),
      getString: key => entries.get(key),
      remove: key => entries.delete(key),
      getAllKeys: () => [...entries.keys()],
      clearAll: () => entries.clear(),
    };
  },
}));
jest.mock('react-native-permissions', () => require('react-native-permissions/mock'));
jest.mock('react-native-ble-manager', () => ({
  start: async () => {},
  checkState: async () => 'on',
}));
jest.mock('expo-location', () => ({
  Accuracy: {},
  hasServicesEnabledAsync: async () => true,
}));
jest.mock('expo-task-manager', () => ({
  defineTask() {},
  isTaskRegisteredAsync: async () => false,
}));
jest.mock('expo-notifications', () => ({
  AndroidImportance: {},
  setNotificationHandler() {},
  setNotificationChannelAsync: async () => null,
}));
jest.mock('react-native-keychain', () => {
  const entries = new Map();
  const read = key => entries.get(key) ?? false;
  const write = (key, username, password) => {
    entries.set(key, { username, password, service: key, storage: 'memory' });
    return { service: key, storage: 'memory' };
  };
  return {
    ACCESSIBLE: {},
    setInternetCredentials: async (server, username, password) =>
      write(`server/${server}`, username, password),
    getInternetCredentials: async server => read(`server/${server}`),
    resetInternetCredentials: async ({ server }) => void entries.delete(`server/${server}`),
    setGenericPassword: async (username, password, { service } = {}) =>
      write(`service/${service}`, username, password),
    getGenericPassword: async ({ service } = {}) => read(`service/${service}`),
    resetGenericPassword: async ({ service } = {}) => entries.delete(`service/${service}`),
  };
});

const { notifyManager, timeoutManager } = require('@tanstack/react-query');

/**
 * Makes the query library report new data immediately, so that the data is rendered before `act()`
 * ends.
 */
notifyManager.setScheduler(queueMicrotask);

/** Lets Jest exit although the timers of cached responses run for several days. */
timeoutManager.setTimeoutProvider({
  setTimeout(callback, delay) {
    const timer = setTimeout(callback, delay);
    timer.unref?.();
    return timer;
  },
  clearTimeout: timer => clearTimeout(timer),
  setInterval: (callback, delay) => setInterval(callback, delay),
  clearInterval: timer => clearInterval(timer),
});

/**
 * Starts the jobs that the app runs after its first screen, because most tests don't render that
 * screen.
 */
require('@/platform/firstScreen').firstScreenIsShown();
