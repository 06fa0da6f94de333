import type { RootRoutes } from '../core/routes';

/** Reads `{bundle id}://{web host}/shop/{shop id}?payment={status}`, where a payment page returns. */
export function parsePaymentReturnLink(
  url: string,
  bundleId: string,
  webHost: string,
): RootRoutes['PaymentConfirmation'] | null {
  const start = `${bundleId}://${webHost}/shop/`;
  if (!url.startsWith(start)) return null;
  const [path = '', query] = url.slice(start.length).split('?');
  const status = new URLSearchParams(query).get('payment');
  const shopId = path.replace(/\/$/, '');
  if (!shopId || shopId.includes('/') || !status) return null;
  return { shopId, status };
}
