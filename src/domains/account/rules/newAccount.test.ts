import { checkNewAccount, type NewAccountForm } from './newAccount';

const form: NewAccountForm = {
  email: 'gwen@example.org',
  firstName: 'Gwen',
  middleName: '',
  lastName: 'Visser',
  gender: 0,
  password: 'abcdefgh',
  passwordConfirmation: 'abcdefgh',
  agreedToTerms: true,
};

const wrongFields = (change: Partial<NewAccountForm>) =>
  Object.entries(checkNewAccount({ ...form, ...change }))
    .filter(([, isRight]) => !isRight)
    .map(([name]) => name);

test.each<[string, Partial<NewAccountForm>, string[]]>([
  ['a password of 8 letters and no middle name', {}, []],
  ['no names', { firstName: '', lastName: '' }, ['firstName', 'lastName']],
  ['an incomplete email address', { email: 'gwen@' }, ['email']],
  [
    'a password of 7 characters',
    { password: 'aB1!aB1', passwordConfirmation: 'aB1!aB1' },
    ['password'],
  ],
  ['another confirmation', { passwordConfirmation: 'abcdefgi' }, ['passwordConfirmation']],
  ['no confirmation', { passwordConfirmation: '' }, ['passwordConfirmation']],
  ['a confirmation but no password', { password: '' }, ['password']],
  ['terms that are not accepted', { agreedToTerms: false }, ['agreedToTerms']],
])('finds the invalid fields of a form with %s', (_, change, expected) => {
  expect(wrongFields(change)).toEqual(expected);
});
