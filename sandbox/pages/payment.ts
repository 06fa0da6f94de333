/*
 * Shows an order with three buttons that decide how its payment ends. The page's script posts the
 * value of the chosen button. The handler stores it as the order's status and answers with a link
 * that carries the same status back to the app.
 */
import { buildSettings } from '../../settings.ts';
import { escapeHtml, readText, sendHtml, sendJson, type Visit } from '../http.ts';
import type { Order, Shop } from '../samples/shop.ts';
import { present } from '../samples/texts.ts';
import { page } from './page.ts';

const euros = new Intl.NumberFormat('en', { style: 'currency', currency: 'EUR' });

/** Returns the link that opens the app after the payment. */
const linkTo = ({ id, brand }: Shop, status: string) =>
  `com.example.${brand}://${buildSettings({}).WEB_HOST}/shop/${id}?payment=${status}`;

/**
 * Makes one line per row of the order. A row whose product is not found keeps its line, with a
 * price of 0.
 */
function describe({ products }: Shop, { rows, shipping }: Order) {
  const lines = rows.map(({ count, productId, attributeCombinationId }) => {
    const product = products.find(({ id }) => id === productId);
    const variant = product?.combinations.find(({ id }) => id === attributeCombinationId);
    // Names are compared as JSON, because two objects with equal content are never equal with
    // `===`. The order of their keys must be the same, too.
    const chosen = variant?.attributes.map(({ name }) => JSON.stringify(name)) ?? [];
    const extra = product?.options
      .flatMap(({ items }) => items)
      .filter(({ optionsname }) => chosen.includes(JSON.stringify(optionsname)))
      .reduce((sum, { price }) => sum + price, 0);
    // The extra price counts for each item: 2 items of 10 euros with an option of 3 euros cost 2 *
    // (10 + 3) = 26.
    return {
      name: `${count} x ${present(product?.name ?? '', 'en', '')}`,
      price: count * ((product?.price ?? 0) + (extra ?? 0)),
    };
  });
  return shipping > 0 ? [...lines, { name: 'Delivery', price: shipping }] : lines;
}

/**
 * Script of the payment page. On a phone, setting `location.href` opens the app. In a browser, the
 * app's tab receives the link as a message, and the payment page closes.
 */
const script = `
for (const button of document.querySelectorAll('button')) {
  button.addEventListener('click', async () => {
    const { link } = await fetch(location, { method: 'POST', body: button.value }).then(answer => answer.json());
    new BroadcastChannel('links').postMessage(link);
    location.href = link;
    setTimeout(close, 100);
  });
}`;

export async function payment(visit: Visit) {
  const { world, url, req } = visit;
  // The path starts with a slash, so the first part is empty. The shop and the order number are
  // the third and fourth parts.
  const [, , shopId = '', number] = url.pathname.split('/');
  const shop = world.state.shops[shopId];
  // `number` is text from the URL, so the order's number is converted before the comparison.
  const order = shop?.orders.find(each => String(each.number) === number);
  if (!shop || !order) return sendHtml(visit, page('We do not know this order', ''), 404);
  if (req.method === 'POST') {
    order.status = await readText(visit);
    return sendJson(visit, { link: linkTo(shop, order.status) });
  }
  const lines = describe(shop, order);
  // Delivery is one of the lines, so the total already includes it.
  const total = lines.reduce((sum, { price }) => sum + price, 0);
  const items = lines.map(
    ({ name, price }) => `<li>${escapeHtml(name)} <span>${euros.format(price)}</span></li>`,
  );
  sendHtml(
    visit,
    page(
      `Order ${order.number}`,
      `<ul>${items.join('')}</ul>
<p><button value="success">Pay ${euros.format(total)}</button></p>
<p><button value="cancelled">Cancel</button></p>
<p><button value="failed">Let the payment fail</button></p>
<script>${script}</script>`,
    ),
  );
}
