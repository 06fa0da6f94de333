import type { MessageId } from '@/i18n/texts';

export const CODE_EXPIRED = 'verification code expired';

const messages: Record<string, MessageId> = {
  'invalid credentials': 'app.login.verifyAccount.incorrectCode',
  [CODE_EXPIRED]: 'app.login.verifyAccount.expiredCode',
  'too many requests': 'app.login.verifyAccount.tooManyAttempts',
};

/** Returns the error message that is shown below the field for the access code. */
export const activationError = (failure: string): MessageId =>
  messages[failure] ?? 'app.forms.tablebooking.error.generic';
