import type { MessageId } from '@/i18n/texts';

export const CODE_EXPIRED = 'verification code expired';

const messages: Record<string, MessageId> = {
  'invalid credentials': 'app.login.verifyAccount.incorrectCode',
  [CODE_EXPIRED]: 'app.login.verifyAccount.expiredCode',
  'too many requests': 'app.login.verifyAccount.tooManyAttempts',
};

/** What the code field says when the account could not be activated. */
export const activationError = (failure: string): MessageId =>
  messages[failure] ?? 'app.forms.tablebooking.error.generic';
