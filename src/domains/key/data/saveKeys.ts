import { KEYS_KEY, SALTO_USER_TOKEN_KEY, SALTO_USER_TOKENS } from '@/app/core/storageKeys';
import { SecureStorage } from '@/app/session/secureStorage';
import { storage } from '@/platform/storage';
import type { KeyMap } from '../rules/restoreKeys';

async function write(keys: KeyMap) {
  const tokens: Record<string, string> = {};
  const plain: KeyMap = {};
  for (const [reference, { saltoUserToken, ...key }] of Object.entries(keys)) {
    plain[reference] = key;
    if (saltoUserToken) tokens[reference] = saltoUserToken;
  }
  const hasTokens = Object.keys(tokens).length > 0;
  if (hasTokens) await SecureStorage.setItem(SALTO_USER_TOKENS, JSON.stringify(tokens));
  else await SecureStorage.removeItem(SALTO_USER_TOKENS);
  // Only now may the places lose the tokens in which earlier versions left them.
  storage.set(KEYS_KEY, JSON.stringify(plain));
  storage.remove(SALTO_USER_TOKEN_KEY);
}

let writing: Promise<void> = Promise.resolve();

/** The records go into the plain store, their tokens into the keychain. One write after the other. */
export function saveKeys(keys: KeyMap) {
  writing = writing.then(() => write(keys)).catch(() => {});
  return writing;
}
