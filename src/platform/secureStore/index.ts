import * as Keychain from 'react-native-keychain';
import type { SecureStore } from './types';

/**
 * Lets the app read the stored values while the phone is locked, except before the first unlock
 * after a restart. A backup doesn’t restore the values to another phone.
 */
const accessible = Keychain.ACCESSIBLE.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY;

export const secureStore: SecureStore = {
  async get(key) {
    const entry = await Keychain.getInternetCredentials(key);
    return entry ? entry.password : null;
  },
  async set(key, value) {
    if (!(await Keychain.setInternetCredentials(key, key, value, { accessible }))) {
      throw new Error(`The keychain refused "${key}"`);
    }
  },
  async remove(key) {
    await Keychain.resetInternetCredentials({ server: key });
  },
  async getCredentials(service) {
    const entry = await Keychain.getGenericPassword({ service });
    return entry ? { username: entry.username, password: entry.password } : null;
  },
  async setCredentials(service, { username, password }) {
    if (!(await Keychain.setGenericPassword(username, password, { service, accessible }))) {
      throw new Error(`The keychain refused "${service}"`);
    }
  },
  async removeCredentials(service) {
    await Keychain.resetGenericPassword({ service });
  },
};
