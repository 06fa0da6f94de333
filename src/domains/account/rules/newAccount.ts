import { isValidEmail } from '@/core/contact';

export interface NewAccount {
  email: string;
  firstName: string;
  middleName: string;
  lastName: string;
  /** Gender: 0 is other, 1 is man, 2 is woman. */
  gender: number;
  password: string;
}

export interface NewAccountForm extends NewAccount {
  passwordConfirmation: string;
  agreedToTerms: boolean;
}

const MIN_PASSWORD_LENGTH = 8;

export function checkNewAccount(form: NewAccountForm) {
  const { password, passwordConfirmation } = form;
  return {
    firstName: form.firstName !== '',
    lastName: form.lastName !== '',
    email: isValidEmail(form.email),
    password: password.length >= MIN_PASSWORD_LENGTH,
    passwordConfirmation:
      passwordConfirmation !== '' && (password === '' || passwordConfirmation === password),
    agreedToTerms: form.agreedToTerms,
  };
}
