import { changeForm, fillForm } from './loginForm';

const remembered = { username: 'Anna@example.org', password: 'secret' };
const empty = { email: '', password: '', storeCredentials: false, isOwnPassword: true };
const filled = { password: 'secret', storeCredentials: true, isOwnPassword: false };

test.each([
  ['nothing is known', '', null, empty],
  ['an account is remembered', '', remembered, { ...filled, email: 'Anna@example.org' }],
  [
    'the guest must use the remembered account',
    'anna@example.org',
    remembered,
    { ...filled, email: 'anna@example.org' },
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
  ['its end', ['secret1'], false],
  ['its beginning', ['xsecret'], false],
  ['all of it, for the same one', ['', 's', 'secret'], true],
  ['all of it at a stroke', ['x', 'xy'], true],
])('a remembered password of which the guest changes %s may be shown: %s', (_, typed, may) => {
  const start = fillForm('', remembered);
  const values = typed.reduce((form, password) => changeForm(form, { password }), start);
  expect(changeForm(values, { email: 'bob@example.org' }).isOwnPassword).toBe(may);
});
