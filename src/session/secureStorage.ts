import { secureStore } from '@/platform/secureStore';
import { storage } from '@/platform/storage';
import { withTimeout } from '@/platform/withTimeout';

/**
 * Timeout of the keychain, in milliseconds. Without it, a keychain that never responds would block
 * the start and all requests.
 */
const KEYCHAIN_TIMEOUT_MS = 5000;

/** Reads and writes entries of the keychain. */
export const SecureStorage = {
  setItem: (key: string, value: string) =>
    withTimeout(KEYCHAIN_TIMEOUT_MS, secureStore.set(key, value)),

  /**
   * Returns an entry. Earlier versions stored secrets without encryption, so such an entry is moved
   * to the keychain. `isSecret` returns false for an entry that only has the same name.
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
