import { sanitizePhone } from './phone';

test.each([
  ['+31 999\t555 010', '+31999555010'],
  ['+31 (0) 999 555 010', '+31999555010'],
  ['(0)999 555 010', '(0)999555010'],
  ['', ''],
  [null, null],
])('%j is dialled as %j', (phone, dialled) => {
  expect(sanitizePhone(phone)).toBe(dialled);
});
