import { bytesToHex, hexToBytes } from '@noble/hashes/utils.js';
import { encryptBytes } from './cipher';
import { buildKeyShareUrl, decrypt, encrypt, readKeyShare } from './keyShareLink';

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

test('what one phone shares another one reads', () => {
  expect(read({})).toEqual(share);
});

test.each([
  ['a separator in a name', { firstName: 'A||B' }, 'unreadable'],
  ['no booking', { bookingReference: '' }, 'unreadable'],
  ['the guest’s own key', { bookingReference: 'PERSONAL' }, 'unreadable'],
  ['an expiry that is no number', { expiry: 'soon' }, 'unreadable'],
  ['no expiry', { expiry: '' }, 'unreadable'],
  ['no arrival', { arrivalDate: null }, 'unreadable'],
  ['a departure with a unit', { departureDate: '1e9' }, 'unreadable'],
  ['an expiry a second ago', { expiry: NOW - 1 }, 'expired'],
  ['a booking that is there already', { expiry: 0, bookingReference: '555' }, 'alreadyPresent'],
])('a key-share link with %s is refused', (_, change, refusal) => {
  expect(read(change)).toBe(refusal);
});

test('a link without readable data is refused', () => {
  expect(readKeyShare(null, [], NOW)).toBe('unreadable');
  expect(readKeyShare('x', [], NOW)).toBe('unreadable');
});
