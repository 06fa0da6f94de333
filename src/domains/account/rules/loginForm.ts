import { isValidEmail } from '@/core/contact';

export interface LoginFormValues {
  email: string;
  password: string;
  storeCredentials: boolean;
  /** False for a remembered password, which the guest can replace but never make visible. */
  isOwnPassword: boolean;
}

/** Returns an error for each invalid field. The guest never sees the texts of these errors. */
export const validate = ({ email, password }: Pick<LoginFormValues, 'email' | 'password'>) => ({
  email: isValidEmail(email) ? undefined : 'no email or incorrect email',
  password: password ? undefined : 'no password',
});

export const isSameAddress = (one: string, other: string) =>
  one.trim().toLowerCase() === other.trim().toLowerCase();

/**
 * Returns the initial values of the form. If the email address is fixed, remembered credentials for
 * other addresses are ignored.
 */
export function fillForm(
  fixedEmail: string,
  remembered: { username: string; password: string } | null,
): LoginFormValues {
  if (remembered && (!fixedEmail || isSameAddress(remembered.username, fixedEmail))) {
    const { username, password } = remembered;
    return {
      email: fixedEmail || username,
      password,
      storeCredentials: true,
      isOwnPassword: false,
    };
  }
  return { email: fixedEmail, password: '', storeCredentials: false, isOwnPassword: true };
}

/**
 * Returns the form's values after a change. `isOwnPassword` becomes true when the guest replaces a
 * remembered password. The first typed character replaces the whole password, so the new text then
 * has at most one character.
 */
export const changeForm = (
  values: LoginFormValues,
  change: Partial<LoginFormValues>,
): LoginFormValues => ({
  ...values,
  ...change,
  isOwnPassword: values.isOwnPassword || (change.password?.length ?? 2) < 2,
});
