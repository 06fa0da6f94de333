import { isValidEmail, isValidPhone, sanitizePhone } from './contact';

test.each([
  ['anna@example.org', true],
  ['Anna.de-Vries+app@Mail.Example.ORG', true],
  ["o'brien@example.c", true],
  ['anna@example', false],
  ['anna@-example.org', false],
  ['anna..vries@example.org', false],
  ['anna@example.org ', false],
  ['anna@example.org\n', false],
  ['', false],
])('isValidEmail(%j) returns %s', (text, valid) => {
  expect(isValidEmail(text)).toBe(valid);
});

test.each([
  ['', true, false],
  ['06 1234-5678', true, false],
  ['12345678', true, false],
  ['+31612345678', true, true],
  ['(0031)612345678', true, true],
  ['call me', false, false],
])('isValidPhone(%j) returns %s, and %s with `strict`', (text, loose, strict) => {
  expect([isValidPhone(text), isValidPhone(text, true)]).toEqual([loose, strict]);
});

test.each([
  ['+31 999\t555 010', '+31999555010'],
  ['+31 (0) 999 555 010', '+31999555010'],
  ['(0)999 555 010', '(0)999555010'],
  ['', ''],
  [null, null],
])('sanitizePhone(%j) returns %j', (phone, dialled) => {
  expect(sanitizePhone(phone)).toBe(dialled);
});
