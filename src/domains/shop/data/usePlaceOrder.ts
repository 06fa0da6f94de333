import { useMetrics } from '@/analytics/metrics';
import { useText } from '@/i18n/texts';
import { showAlert } from '@/platform/alert';
import { links } from '@/platform/links';
import { NoResponseError } from '@/services/client';
import { useSubmission } from '@/ui/booking/useSubmission';
import { useCart, useCartUpdater } from './cart';
import { type ShopOrderRequest, usePostOrder } from './checkout';

const FAILED = 'app.forms.tablebooking.error.generic';

/** Returns a function that sends an order and then opens the payment page. */
export function usePlaceOrder(facilityId?: string) {
  const text = useText();
  const { logEvent } = useMetrics();
  const { activeShop } = useCart();
  const { updateOrderMeta } = useCartUpdater();
  const { postOrder } = usePostOrder();
  const { isBusy, submitOnce } = useSubmission(text('app.shop.cart.completeorder'));

  /** Sends the order. `start` is the chosen time of the pickup or delivery, in unix seconds. */
  function placeOrder(request: ShopOrderRequest, start: number) {
    // Sends no order if the id of the restaurant or supermarket is missing, because the
    // confirmation after the payment needs this id.
    if (!facilityId) return showAlert('', text(FAILED));
    let paymentUrl = '';
    let orderNumber = 0;
    void submitOnce({
      key: `${activeShop} ${JSON.stringify(request.orderRows)}`,
      async send() {
        const answer = await postOrder(request);
        paymentUrl = answer.paymentUrl ?? '';
        orderNumber = Number(answer.orderNumber) || 0;
        // The service has placed the order, but returned no payment page. Reports it as
        // unconfirmed, so that the guest doesn't order twice.
        if (!/^https?:/i.test(paymentUrl)) throw new NoResponseError();
        return { status: true };
      },
      onAccepted() {
        updateOrderMeta({
          facilityId,
          pickupDeliveryDate: new Date(start * 1000).toISOString(),
          orderNumber,
          pickup: request.deliverMethod === 'pickup',
        });
        // Removes the query string from the logged URL, because it identifies the guest's payment.
        logEvent('ExternalLink', { link: paymentUrl.split(/[?#]/)[0], location: 'button' });
        links.open(paymentUrl);
      },
      refused: FAILED,
      failed: FAILED,
    });
  }
  return { isBusy, placeOrder };
}
