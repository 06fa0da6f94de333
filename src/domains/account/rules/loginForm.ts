import { isValidEmail } from '@/core/contact';

export interface LoginFormValues {
  email: string;
  password: string;
  storeCredentials: boolean;
  /** Typed here. A password that was filled in stays hidden, also while it is changed. */
  isOwnPassword: boolean;
}

/** What a field has to say against its value. Nobody reads it; the field looks wrong by it. */
export const validate = ({ email, password }: Pick<LoginFormValues, 'email' | 'password'>) => ({
  email: isValidEmail(email) ? undefined : 'no email or incorrect email',
  password: password ? undefined : 'no password',
});

export const isSameAddress = (one: string, other: string) =>
  one.trim().toLowerCase() === other.trim().toLowerCase();

/** The account that the guest has to use, if any, decides whether a remembered one fits. */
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

/** Whoever clears the field, or types over everything in it, begins a password of their own. */
export const changeForm = (
  values: LoginFormValues,
  change: Partial<LoginFormValues>,
): LoginFormValues => ({
  ...values,
  ...change,
  isOwnPassword: values.isOwnPassword || (change.password?.length ?? 2) < 2,
});
