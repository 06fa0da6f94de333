import { randomUUID } from 'node:crypto';
import { Refusal, type Resolvers } from '../../graphql.ts';
import { freeMoments, type Order, type Shop } from '../../samples/shop.ts';
import { present } from '../../samples/texts.ts';
import type { World } from '../../worlds.ts';

interface OfShop {
  shopId: number | string;
  cultureCode: string;
}
interface Page {
  offset: number;
  limit: number;
}

const shopOf = ({ state }: World, shopId: number | string) => state.shops[shopId];

type ShopPart = (
  shop: NonNullable<ReturnType<typeof shopOf>>,
  args: { categoryId: number; productId: number } & Page,
) => unknown;

/** Answers one thing of a shop, in the language asked for. */
const partOf =
  (part: ShopPart): Resolvers[string] =>
  (args: OfShop & Parameters<ShopPart>[1], { world, origin }) => {
    const shop = shopOf(world, args.shopId);
    return shop && present(part(shop, args), args.cultureCode, origin);
  };

const pageOf = <Item>(items: Item[], { offset, limit }: Page) =>
  items.slice(offset, offset + limit);

interface PostOrder {
  shopId: string;
  parkCode?: string | null;
  order: {
    orderRows: Order['rows'];
    takeoutSlot: string;
    deliverMethod: string;
    totalShipping: number;
  };
}

/** What nobody in the shop could make anything of. */
function findFault(shop: Shop, { orderRows, ...order }: PostOrder['order']) {
  const { takeoutSlot, deliverMethod, totalShipping } = order;
  const isSold = ({ productId, attributeCombinationId }: Order['rows'][number]) => {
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

export const shop: Resolvers = {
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
  shopSettings: ({ shopId }: OfShop, { world }) => shopOf(world, shopId)?.settings,
  shopAvailability({ shopId, type }: OfShop & { type: string }, { world }) {
    const shop = shopOf(world, shopId);
    return (
      shop &&
      freeMoments(shop, type).map(({ id, start }) => ({
        id,
        dateTimeFrom: new Date(start * 1000).toISOString(),
      }))
    );
  },

  shopPostOrder({ shopId, parkCode, order }: PostOrder, { world, origin }) {
    const shop = shopOf(world, shopId);
    if (!shop) return null;
    const fault = world.state.parks[parkCode ?? ''] ? findFault(shop, order) : 'At which park?';
    if (fault) throw new Refusal(fault);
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
