import { bundleId } from '@/platform/build';
import { secureStore } from '@/platform/secureStore';
import { withTimeout } from '@/platform/withTimeout';
import { isSameAddress } from '../rules/loginForm';

const service = `${bundleId}-credentials`;

/**
 * Timeout for the keychain, in milliseconds. A keychain that never responds must not block the
 * sign-in.
 */
const KEYCHAIN_TIMEOUT_MS = 5000;

/** Credentials that "Remember me" stores in the keychain. They stay after signing out. */
export const rememberedCredentials = {
  /** Returns null if no credentials are stored or if the keychain fails. */
  get: () =>
    withTimeout(KEYCHAIN_TIMEOUT_MS, secureStore.getCredentials(service)).catch(() => null),
  set: (username: string, password: string) =>
    withTimeout(KEYCHAIN_TIMEOUT_MS, secureStore.setCredentials(service, { username, password })),
  remove: () => withTimeout(KEYCHAIN_TIMEOUT_MS, secureStore.removeCredentials(service)),
};

/** Removes the remembered credentials if they belong to this email address. */
export async function forgetCredentials(address: string) {
  const remembered = await rememberedCredentials.get();
  if (!remembered || !isSameAddress(remembered.username, address)) return;
  // Ignores an error of the keychain, because it must not interrupt the caller, for example the
  // sign-in.
  await rememberedCredentials.remove().catch(() => {});
}
