/** Mocks the device for tests without React Native: two storages in memory, and the settings of a Tovema build. */
jest.mock('@/platform/storage', () => {
  const entries = new Map();
  return {
    storage: {
      get: key => entries.get(key) ?? null,
      set: (key, value) => Boolean(entries.set(key, value)),
      remove: key => void entries.delete(key),
      keys: () => [...entries.keys()],
    },
    openStorage: jest.fn(),
  };
});
jest.mock('@/platform/secureStore', () => {
  const entries = new Map();
  const read = async key => entries.get(key) ?? null;
  const write = async (key, value) => void entries.set(key, value);
  const remove = async key => void entries.delete(key);
  return {
    secureStore: {
      get: read,
      set: write,
      remove,
      getCredentials: service => read(`service/${service}`),
      setCredentials: (service, credentials) => write(`service/${service}`, credentials),
      removeCredentials: service => remove(`service/${service}`),
    },
  };
});
jest.mock('@/platform/build', () => {
  const settings = require('../../settings.ts').buildSettings({});
  const sandboxUrl = path => `http://sandbox${path}`;
  return {
    bundleId: 'com.example.tovema',
    version: '1.0.0',
    buildNumber: '100',
    isAndroid: false,
    inSandbox: true,
    sandboxUrl,
    setting: name => (settings[name].startsWith('/') ? sandboxUrl(settings[name]) : settings[name]),
  };
});
