import { isValidEmail } from '@/core/contact';

export interface LoginFormValues {
  email: string;
  password: string;
  storeCredentials: boolean;
  /** True if the guest has typed the password. A remembered password always stays hidden. */
  isOwnPassword: boolean;
}

/** Returns an error for each invalid field. The texts aren't shown. */
export const validate = ({ email, password }: Pick<LoginFormValues, 'email' | 'password'>) => ({
  email: isValidEmail(email) ? undefined : 'no email or incorrect email',
  password: password ? undefined : 'no password',
});

export const isSameAddress = (one: string, other: string) =>
  one.trim().toLowerCase() === other.trim().toLowerCase();

/**
 * Returns the initial values of the form. With a fixed email address, only its own remembered
 * credentials are used.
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
 * Returns the changed values. A password that is cleared or completely replaced counts as typed by
 * the guest.
 */
export const changeForm = (
  values: LoginFormValues,
  change: Partial<LoginFormValues>,
): LoginFormValues => ({
  ...values,
  ...change,
  isOwnPassword: values.isOwnPassword || (change.password?.length ?? 2) < 2,
});
