import { bytesToHex, hexToBytes } from '@noble/hashes/utils.js';
import { encryptBytes } from './cipher';
import { buildKeyShareUrl, decrypt, encrypt, readKeyShare } from './keyShareLink';

test('the cipher is compatible with earlier versions of the app', () => {
  const key = hexToBytes('2b7e151628aed2a6abf7158809cf4f3c762e7160');
  const block = hexToBytes('3243f6a8885a308d313198a2e0370734');
  const written = bytesToHex(encryptBytes(block, key));
  // The last 32 characters are padding, because the cipher adds a whole block of padding to a text
  // that fills its last block.
  expect(written).toMatch(/^231d844639b31b412211cfe93712b880.{32}$/);
});

test.each(['', 'Zoë||de||Groß', '0123456789abcdef', 'x'.repeat(300)])(
  'a text is unchanged after encrypting and decrypting it: %j',
  text => {
    expect(decrypt(encrypt(text))).toBe(text);
  },
);

test.each([
  ['text that isn’t Base64', '%%%'],
  ['an incomplete block', btoa('0123456789')],
  ['an empty text', ''],
  ['text that was encrypted with another key', btoa('0123456789abcdef')],
])('decrypting %s throws an error', (_, text) => {
  expect(() => decrypt(text)).toThrow();
});

const NOW = 1_800_000_000;
const share = {
  firstName: 'Cas',
  middleName: '',
  lastName: 'de Vries',
  bookingReference: '123',
  activationCode: 'code',
  expiry: NOW,
  mainTenantFirstName: 'Anna',
  arrivalDate: NOW,
  departureDate: NOW + 86_400,
};
const read = (change: object) => {
  const url = buildKeyShareUrl('https://a.example', { ...share, ...change });
  return readKeyShare(new URL(url).searchParams.get('data'), ['555'], NOW);
};

test('reads a link that another phone has created', () => {
  expect(read({})).toEqual(share);
});

test.each([
  ['a separator in a name', { firstName: 'A||B' }, 'unreadable'],
  ['no booking reference', { bookingReference: '' }, 'unreadable'],
  ['the guest’s own key', { bookingReference: 'PERSONAL' }, 'unreadable'],
  ['an expiry that isn’t a number', { expiry: 'soon' }, 'unreadable'],
  ['no expiry', { expiry: '' }, 'unreadable'],
  ['no arrival date', { arrivalDate: null }, 'unreadable'],
  ['a departure date in exponential notation', { departureDate: '1e9' }, 'unreadable'],
  ['an expiry one second ago', { expiry: NOW - 1 }, 'expired'],
  [
    'a booking that is already in the app',
    { expiry: 0, bookingReference: '555' },
    'alreadyPresent',
  ],
])('rejects a link with %s', (_, change, refusal) => {
  expect(read(change)).toBe(refusal);
});

test('rejects a link without readable data', () => {
  expect(readKeyShare(null, [], NOW)).toBe('unreadable');
  expect(readKeyShare('x', [], NOW)).toBe('unreadable');
});
