import { useMetrics } from '@/analytics/metrics';
import { useText } from '@/i18n/texts';
import { showAlert } from '@/platform/alert';
import { links } from '@/platform/links';
import { NoResponseError } from '@/services/client';
import { useSubmission } from '@/ui/booking/useSubmission';
import { useCart, useCartUpdater } from './cart';
import { type ShopOrderRequest, usePostOrder } from './checkout';

const FAILED = 'app.forms.tablebooking.error.generic';

/** Sends an order, and the guest on to the page where it is paid. */
export function usePlaceOrder(facilityId?: string) {
  const text = useText();
  const { logEvent } = useMetrics();
  const { activeShop } = useCart();
  const { updateOrderMeta } = useCartUpdater();
  const { postOrder } = usePostOrder();
  const { isBusy, submitOnce } = useSubmission(text('app.shop.cart.completeorder'));

  /** `start`: unix seconds of the chosen moment. */
  function placeOrder(request: ShopOrderRequest, start: number) {
    // It would be placed, and could never be paid.
    if (!facilityId) return showAlert('', text(FAILED));
    let paymentUrl = '';
    let orderNumber = 0;
    void submitOnce({
      key: `${activeShop} ${JSON.stringify(request.orderRows)}`,
      async send() {
        const answer = await postOrder(request);
        paymentUrl = answer.paymentUrl ?? '';
        orderNumber = Number(answer.orderNumber) || 0;
        // The order is placed, but nobody says where to pay: another one would be a second one.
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
        // What follows the path belongs to this one guest.
        logEvent('ExternalLink', { link: paymentUrl.split(/[?#]/)[0], location: 'button' });
        links.open(paymentUrl);
      },
      refused: FAILED,
      failed: FAILED,
    });
  }
  return { isBusy, placeOrder };
}
