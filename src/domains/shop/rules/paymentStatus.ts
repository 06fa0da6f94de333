import type { MessageId } from '@/i18n/texts';

interface Outcome {
  title: MessageId;
  /**
   * Explanation below the title. It is undefined after a successful payment, because the screen
   * then describes the order.
   */
  text?: MessageId;
}

/** Known values of `status` in the link through which the payment page opens the app. */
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

/**
 * Returns what the guest reads after a payment. An unknown status is treated as a failed payment.
 */
export const getPaymentOutcome = (status: string) => ({
  ...(Object.hasOwn(outcomes, status) ? outcomes[status as PaymentStatus] : failed),
  paid: status === 'success',
});

export const readShopId = (text: string) => (/^\d+$/.test(text) ? Number(text) : undefined);
