import { randomUUID } from 'node:crypto';
import { type Context, RejectedRequest, type Resolvers } from '../../graphql.ts';
import { freeMoments, type Shop } from '../../samples/shop.ts';
import { present } from '../../samples/texts.ts';
import type { Operations, ShopOrderRequest, ShopOrderRow } from '../../schema/park.d.ts';
import type { World } from '../../worlds.ts';

type OfShop = Operations[
  | 'shopCategories'
  | 'shopProductsOfCategory'
  | 'shopProducts'
  | 'shopProductOptions'
  | 'shopProductCombinations'];
type Page = Pick<Operations['shopProducts'], 'offset' | 'limit'>;

const shopOf = ({ state }: World, shopId: number | string) => state.shops[shopId];

/**
 * Returns a resolver that selects a part of a shop's record, with the texts in the requested
 * language.
 */
const partOf =
  <Args extends OfShop>(part: (shop: Shop, args: Args) => unknown) =>
  (args: Args, { world, origin }: Context) => {
    const shop = shopOf(world, args.shopId);
    return shop && present(part(shop, args), args.cultureCode, origin);
  };

const pageOf = <Item>(items: Item[], { offset, limit }: Page) =>
  items.slice(offset, offset + limit);

/** Returns the reason why the shop can't process an order, or undefined if the order is valid. */
function findFault(shop: Shop, { orderRows, ...order }: ShopOrderRequest) {
  const { takeoutSlot, deliverMethod, totalShipping } = order;
  const isSold = ({ productId, attributeCombinationId }: ShopOrderRow) => {
    const combinations = shop.products.find(({ id }) => id === productId)?.combinations;
    if (!combinations?.length) return combinations !== undefined;
    return combinations.some(({ id }) => id === attributeCombinationId);
  };
  if (orderRows.length === 0 || !orderRows.every(isSold)) return 'We do not sell that.';
  if (!freeMoments(shop, deliverMethod).some(({ id }) => id === takeoutSlot)) {
    return 'That time is not free.';
  }
  const cost = deliverMethod === 'deliver' ? shop.settings.deliveryCost : 0;
  return totalShipping === cost ? undefined : 'The delivery costs something else.';
}

export const shop: Resolvers<Operations> = {
  shopCategories: partOf(({ categories }) => categories),
  shopProductsOfCategory: partOf(({ products }, args) =>
    pageOf(
      products.filter(({ categoryId }) => categoryId === args.categoryId),
      args,
    ),
  ),
  shopProducts: partOf(({ products }, args) => pageOf(products, args)),
  shopProductOptions: partOf(
    ({ products }, { productId }) => products.find(({ id }) => id === productId)?.options ?? [],
  ),
  shopProductCombinations: partOf(
    ({ products }, { productId }) =>
      products.find(({ id }) => id === productId)?.combinations ?? [],
  ),
  shopSettings: ({ shopId }, { world }) => shopOf(world, shopId)?.settings,
  shopAvailability({ shopId, type }, { world }) {
    const shop = shopOf(world, shopId);
    return (
      shop &&
      freeMoments(shop, type).map(({ id, start }) => ({
        id,
        dateTimeFrom: new Date(start * 1000).toISOString(),
      }))
    );
  },

  shopPostOrder({ shopId, parkCode, order }, { world, origin }) {
    const shop = shopOf(world, shopId ?? '');
    if (!shop) return null;
    const fault = world.state.parks[parkCode ?? ''] ? findFault(shop, order) : 'At which park?';
    if (fault) throw new RejectedRequest(fault);
    const number = 1000 * shop.id + shop.orders.length + 1;
    shop.orders.push({
      number,
      rows: order.orderRows,
      shipping: order.totalShipping,
      slotId: order.takeoutSlot,
      status: 'open',
    });
    return {
      paymentUrl: `${origin}/pay/${shop.id}/${number}?session=${randomUUID()}`,
      orderNumber: number,
    };
  },
};
