import { secureStore } from '@/platform/secureStore';
import { storage } from '@/platform/storage';
import { withTimeout } from '@/platform/withTimeout';

/** Milliseconds. A keychain that never answers must not hold the start, nor any request. */
const KEYCHAIN_TIMEOUT_MS = 5000;

/** The app's only way to single entries of the keychain. */
export const SecureStorage = {
  setItem: (key: string, value: string) =>
    withTimeout(KEYCHAIN_TIMEOUT_MS, secureStore.set(key, value)),

  /**
   * Earlier versions kept secrets in the open: such an entry moves into the keychain when it is
   * first read. `isSecret` tells it from another entry that happens to have the same name.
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
