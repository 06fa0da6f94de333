import { storage } from '../storage';
import type { Credentials, SecureStore } from './types';

/**
 * Returns the storage key for an entry of the simulated keychain. `localStorage` is safe enough for
 * it, because the web build only contains sample guests.
 */
const entry = (key: string) => `keychain/${key}`;

async function write(key: string, value: string) {
  if (!storage.set(entry(key), value)) throw new Error(`The store refused "${key}"`);
}

export const secureStore: SecureStore = {
  get: async key => storage.get(entry(key)),
  set: write,
  remove: async key => storage.remove(entry(key)),
  async getCredentials(service) {
    const value = storage.get(entry(`service/${service}`));
    return value ? (JSON.parse(value) as Credentials) : null;
  },
  setCredentials: (service, credentials) =>
    write(`service/${service}`, JSON.stringify(credentials)),
  removeCredentials: async service => storage.remove(entry(`service/${service}`)),
};
