import type { MessageId } from '@/i18n/texts';

interface Outcome {
  title: MessageId;
  /** Of a success the order tells more. */
  text?: MessageId;
}

/** The payment page's words for an outcome. Whatever else it says means that the payment failed. */
type PaymentStatus = 'success' | 'cancelled' | 'declined';

const failed: Outcome = {
  title: 'app.shop.payment.failed.title',
  text: 'app.shop.payment.failed.text',
};
const cancelled: Outcome = {
  title: 'app.shop.payment.cancelled.title',
  text: 'app.shop.payment.cancelled.text',
};
const outcomes: Record<PaymentStatus, Outcome> = {
  success: { title: 'app.shop.payment.success.title' },
  cancelled,
  declined: cancelled,
};

/** What the payment page's word for the outcome means to the guest. An unknown one is no success. */
export const getPaymentOutcome = (status: string) => ({
  ...(Object.hasOwn(outcomes, status) ? outcomes[status as PaymentStatus] : failed),
  paid: status === 'success',
});

/** The shop that a link names; nothing where it names none. */
export const readShopId = (text: string) => (/^\d+$/.test(text) ? Number(text) : undefined);
