import { bytesToHex, hexToBytes } from '@noble/hashes/utils.js';
import { encryptBytes } from './cipher';
import { decrypt, encrypt } from './keyShareLink';

test('the cipher is the one that the other phones speak', () => {
  const key = hexToBytes('2b7e151628aed2a6abf7158809cf4f3c762e7160');
  const block = hexToBytes('3243f6a8885a308d313198a2e0370734');
  const written = bytesToHex(encryptBytes(block, key));
  // A whole block is followed by one of padding.
  expect(written).toMatch(/^231d844639b31b412211cfe93712b880.{32}$/);
});

test.each(['', 'Zoë||de||Groß', '0123456789abcdef', 'x'.repeat(300)])('reads %j again', text => {
  expect(decrypt(encrypt(text))).toBe(text);
});

test.each([
  ['no Base64', '%%%'],
  ['no whole block', btoa('0123456789')],
  ['nothing', ''],
  ['another key’s text', btoa('0123456789abcdef')],
])('refuses %s', (_, text) => {
  expect(() => decrypt(text)).toThrow();
});
