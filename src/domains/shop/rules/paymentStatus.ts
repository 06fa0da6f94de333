import type { MessageId } from '@/app/i18n/texts';

const cancelled = {
  title: 'app.shop.payment.cancelled.title',
  text: 'app.shop.payment.cancelled.text',
} as const;
const failed = {
  title: 'app.shop.payment.failed.title',
  text: 'app.shop.payment.failed.text',
} as const;

const outcomes: Record<string, { title: MessageId; text: MessageId }> = {
  cancelled,
  declined: cancelled,
  failed,
  exception: failed,
};

/** What the payment page's word for the outcome means to the guest. */
export const getPaymentOutcome = (
  status: string,
): { title: MessageId; text?: MessageId; paid: boolean } => ({
  ...(outcomes[status] ?? { title: 'app.shop.payment.success.title' }),
  paid: status === 'success',
});
