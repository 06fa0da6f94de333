import * as Keychain from 'react-native-keychain';
import { within } from '../within';
import type { SecureStore } from './types';

/** Readable also while the phone is locked, once it was unlocked, and never on another phone. */
const accessible = Keychain.ACCESSIBLE.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY;

/** Milliseconds. The start waits for the keychain, and after a renewal every request does. */
const PATIENCE = 5000;

export const secureStore: SecureStore = {
  async get(key) {
    const entry = await within(PATIENCE, Keychain.getInternetCredentials(key));
    return entry ? entry.password : null;
  },
  async set(key, value) {
    const write = Keychain.setInternetCredentials(key, key, value, { accessible });
    if (!(await within(PATIENCE, write))) throw new Error(`The keychain refused "${key}"`);
  },
  async remove(key) {
    await within(PATIENCE, Keychain.resetInternetCredentials({ server: key }));
  },
  async getCredentials(service) {
    const entry = await within(PATIENCE, Keychain.getGenericPassword({ service }));
    return entry ? { username: entry.username, password: entry.password } : null;
  },
  async setCredentials(service, { username, password }) {
    const write = Keychain.setGenericPassword(username, password, { service, accessible });
    if (!(await within(PATIENCE, write))) throw new Error(`The keychain refused "${service}"`);
  },
  async removeCredentials(service) {
    await within(PATIENCE, Keychain.resetGenericPassword({ service }));
  },
};
