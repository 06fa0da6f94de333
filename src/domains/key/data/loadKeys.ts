import { SALTO_USER_TOKENS } from '@/app/core/storageKeys';
import { SecureStorage } from '@/app/session/secureStorage';
import { type KeyMap, PERSONAL, restoreKeys, type StoredKeys } from '../rules/restoreKeys';
import { SaltoKS } from './saltoKS';

async function readTokens(): Promise<Record<string, string>> {
  try {
    return JSON.parse((await SecureStorage.getItem(SALTO_USER_TOKENS)) ?? '{}') ?? {};
  } catch {
    return {};
  }
}

/** The key map of the last run, as far as this phone still holds the guest's own key. */
export async function loadKeys(stored: StoredKeys, isSignedIn: boolean): Promise<KeyMap> {
  const [found, tokens] = await Promise.all([
    // A kit that does not answer is no reason to lose a key.
    SaltoKS.hasMobileKey({}).catch(() => PERSONAL in stored.keys),
    readTokens(),
  ]);
  // Nobody may open a door with the key of a guest who has signed out.
  if (found && !isSignedIn) await SaltoKS.clearMobileKey({}).catch(() => {});
  return restoreKeys(stored, tokens, found && isSignedIn);
}
