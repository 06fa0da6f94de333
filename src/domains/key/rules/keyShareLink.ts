import { utf8ToBytes } from '@noble/hashes/utils.js';
import { setting } from '@/platform/build';
import { decryptBytes, encryptBytes } from './cipher';

const key = () => utf8ToBytes(setting('KEY_SHARE_CIPHER_KEY'));

export const encrypt = (text: string) =>
  btoa(String.fromCharCode(...encryptBytes(utf8ToBytes(text), key())));

/** Fails on a text that no phone of ours has written. */
export function decrypt(base64: string) {
  const bytes = Uint8Array.from(atob(base64), character => character.charCodeAt(0));
  const escaped = [...decryptBytes(bytes, key())].map(
    byte => `%${byte.toString(16).padStart(2, '0')}`,
  );
  // Unlike some phones' text decoders it takes nothing but whole characters.
  return decodeURIComponent(escaped.join(''));
}
