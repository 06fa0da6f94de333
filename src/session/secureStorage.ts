import { secureStore } from '@/platform/secureStore';
import { storage } from '@/platform/storage';
import { within } from '@/platform/within';

/** Milliseconds. A keychain that never answers must not hold the start, nor any request. */
const LIMIT = 5000;

/** The app's only way to single entries of the keychain. */
export const SecureStorage = {
  setItem: (key: string, value: string) => within(LIMIT, secureStore.set(key, value)),

  /**
   * Earlier versions kept secrets in the open: such an entry moves into the keychain when it is
   * first read. `isSecret` tells it from another entry that happens to have the same name.
   */
  async getItem(key: string, isSecret = (_value: string) => true): Promise<string | null> {
    const value = await within(LIMIT, secureStore.get(key));
    if (value) return value;
    const plain = storage.get(key);
    if (!plain || !isSecret(plain)) return null;
    await this.setItem(key, plain);
    storage.remove(key);
    return plain;
  },

  removeItem: (key: string) => within(LIMIT, secureStore.remove(key)),
};
