import { secureStore } from '@/platform/secureStore';
import { storage } from '@/platform/storage';
import { withTimeout } from '@/platform/withTimeout';

/**
 * Timeout of a keychain operation, in milliseconds. Without it, a keychain that never responds
 * would block the start of the app and all requests.
 */
const KEYCHAIN_TIMEOUT_MS = 5000;

export const SecureStorage = {
  setItem: (key: string, value: string) =>
    withTimeout(KEYCHAIN_TIMEOUT_MS, secureStore.set(key, value)),

  /**
   * Returns an entry of the keychain. If an earlier version of the app stored the entry
   * unencrypted, it is first moved to the keychain. `isSecret` returns false for old entries that
   * must not be moved, such as a user id.
   */
  async getItem(key: string, isSecret = (_value: string) => true): Promise<string | null> {
    const value = await withTimeout(KEYCHAIN_TIMEOUT_MS, secureStore.get(key));
    if (value) return value;
    const plain = storage.get(key);
    if (!plain || !isSecret(plain)) return null;
    await this.setItem(key, plain);
    storage.remove(key);
    return plain;
  },

  removeItem: (key: string) => withTimeout(KEYCHAIN_TIMEOUT_MS, secureStore.remove(key)),
};
