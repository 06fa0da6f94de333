import { fillForm, mayShowPassword } from './loginForm';

const remembered = { username: 'Anna@example.org', password: 'secret' };
const empty = { email: '', password: '', storeCredentials: false };

test.each([
  ['nothing is known', '', null, empty],
  [
    'an account is remembered',
    '',
    remembered,
    { email: 'Anna@example.org', password: 'secret', storeCredentials: true },
  ],
  [
    'the guest must use the remembered account',
    'anna@example.org',
    remembered,
    { email: 'anna@example.org', password: 'secret', storeCredentials: true },
  ],
  [
    'the guest must use another one',
    'bob@example.org',
    remembered,
    { ...empty, email: 'bob@example.org' },
  ],
])('fills the form when %s', (_, fixedEmail, entry, values) => {
  expect(fillForm(fixedEmail, entry)).toEqual(values);
});

test.each([
  ['typed', undefined, true],
  ['secret', 'secret', false],
  ['secret1', 'secret', false],
  ['secre', 'secret', false],
  ['', 'secret', false],
  ['x', 'secret', true],
])('may show %j while %j is remembered: %s', (password, entry, may) => {
  expect(mayShowPassword(password, entry)).toBe(may);
});
