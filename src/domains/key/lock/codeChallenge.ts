import { sha256 } from '@noble/hashes/sha2.js';
import { utf8ToBytes } from '@noble/hashes/utils.js';
import { randomBytes } from '@/platform/random';

const characters = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789-._~';
const LENGTH = 128;
/**
 * Random bytes from this value upwards are skipped. Otherwise, the remainder of the division (`%`)
 * would select the characters at the start of the list more often than the others.
 */
const FAIR = 256 - (256 % characters.length);

const toBase64Url = (bytes: Uint8Array) =>
  btoa(String.fromCharCode(...bytes))
    .replaceAll('+', '-')
    .replaceAll('/', '_')
    .replaceAll('=', '');

/**
 * Creates a random text (`verifier`) and its hash (`challenge`) for the sign-in at the lock
 * provider. Both prove that the same app requested the sign-in code and now uses it (RFC 7636,
 * S256).
 */
export function generateCodeChallenge() {
  let verifier = '';
  while (verifier.length < LENGTH) {
    for (const byte of randomBytes(LENGTH)) {
      if (byte < FAIR && verifier.length < LENGTH) verifier += characters[byte % characters.length];
    }
  }
  return { verifier, challenge: toBase64Url(sha256(utf8ToBytes(verifier))) };
}
