import { isValidEmail } from '@/app/core/contact';

export interface LoginFormValues {
  email: string;
  password: string;
  storeCredentials: boolean;
}

/** What a field has to say against its value. Nobody reads it; the field looks wrong by it. */
export const validate = ({ email, password }: LoginFormValues) => ({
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
    return { email: fixedEmail || username, password, storeCredentials: true };
  }
  return { email: fixedEmail, password: '', storeCredentials: false };
}

/** A remembered password stays secret, also while only its end has been changed. */
export const mayShowPassword = (password: string, remembered?: string) =>
  !remembered || !(password.startsWith(remembered) || remembered.startsWith(password));
