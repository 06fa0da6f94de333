import { getParameterByName } from '@/core/addresses';
import type { RootRoutes } from '@/core/routes';

/**
 * Reads the link with which a payment page returns to the app: `{bundle id}://{web host}/shop/{shop
 * id}?payment={status}`.
 */
export function parsePaymentReturnLink(
  url: string,
  bundleId: string,
  webHost: string,
): RootRoutes['PaymentConfirmation'] | null {
  const start = `${bundleId}://${webHost}/shop/`;
  if (!url.startsWith(start)) return null;
  const shopId = url.slice(start.length).split(/[?#]/)[0]?.replace(/\/$/, '');
  const status = getParameterByName('payment', url);
  return shopId && !shopId.includes('/') && status ? { shopId, status } : null;
}
