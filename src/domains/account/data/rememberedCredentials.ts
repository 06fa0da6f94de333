import { bundleId } from '@/platform/build';
import { secureStore } from '@/platform/secureStore';
import { withTimeout } from '@/platform/withTimeout';
import { isSameAddress } from '../rules/loginForm';

const service = `${bundleId}-credentials`;

/** Milliseconds. A sign-in that works must not wait for a keychain that never answers. */
const KEYCHAIN_TIMEOUT_MS = 5000;

/** What "remember me" keeps, in the keychain. It outlives signing out. */
export const rememberedCredentials = {
  /** An entry that can't be read is none. */
  get: () =>
    withTimeout(KEYCHAIN_TIMEOUT_MS, secureStore.getCredentials(service)).catch(() => null),
  set: (username: string, password: string) =>
    withTimeout(KEYCHAIN_TIMEOUT_MS, secureStore.setCredentials(service, { username, password })),
  remove: () => withTimeout(KEYCHAIN_TIMEOUT_MS, secureStore.removeCredentials(service)),
};

/** An entry for another address is another guest's. */
export async function forgetCredentials(address: string) {
  const remembered = await rememberedCredentials.get();
  if (!remembered || !isSameAddress(remembered.username, address)) return;
  // A keychain that refuses changes nothing about what has happened to the account.
  await rememberedCredentials.remove().catch(() => {});
}
