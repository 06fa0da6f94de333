import { changeForm, fillForm } from './loginForm';

const remembered = { username: 'Anna@example.org', password: 'secret' };
const empty = { email: '', password: '', storeCredentials: false, isOwnPassword: true };
const filled = { password: 'secret', storeCredentials: true, isOwnPassword: false };

test.each([
  ['nothing is remembered', '', null, empty],
  ['an account is remembered', '', remembered, { ...filled, email: 'Anna@example.org' }],
  [
    'the guest must use the remembered account',
    'anna@example.org',
    remembered,
    { ...filled, email: 'anna@example.org' },
  ],
  [
    'the guest must use another account',
    'bob@example.org',
    remembered,
    { ...empty, email: 'bob@example.org' },
  ],
])(
  'fills in the remembered credentials unless the guest must use another account: %s',
  (_, fixedEmail, entry, values) => {
    expect(fillForm(fixedEmail, entry)).toEqual(values);
  },
);

test.each([
  ['a change at its end', ['secret1'], false],
  ['a change at its start', ['xsecret'], false],
  ['clearing it and typing the same one', ['', 's', 'secret'], true],
  ['replacing it with one key', ['x', 'xy'], true],
])(
  'a remembered password can be made visible only after the guest has replaced it completely: %s (%s)',
  (_, typed, may) => {
    const start = fillForm('', remembered);
    const values = typed.reduce((form, password) => changeForm(form, { password }), start);
    expect(changeForm(values, { email: 'bob@example.org' }).isOwnPassword).toBe(may);
  },
);
