import type { ShopProduct, ShopProductCombination, ShopProductOption } from '../data/catalogue';
import {
  addProductToCart,
  type CartItem,
  getCartTotal,
  getItemCount,
  removeProductFromCart,
  updateQuantity,
} from './cart';
import { type Choices, getChosen, getCombination, validate } from './options';
import { findSlot, getMethod, getSlotsOfDay, isOrderValid } from './order';
import { getPaymentOutcome, readShopId } from './paymentStatus';

const choice = (name: string) => ({ id: name.length, name, price: 0 });
const variants = (...names: string[][]) =>
  names.map(
    (each, id): ShopProductCombination => ({
      id,
      attributes: each.map(name => ({ name })),
    }),
  );

test.each<[string, string[][], string[], number | undefined]>([
  ['one with fewer attributes than chosen options', [['Small'], ['Large']], ['Large', 'Sauce'], 1],
  ['the last one when several match', [['Red'], ['Red', 'Large']], ['Red', 'Large'], 1],
  [
    'the last one when several match and it has fewer attributes',
    [['Red', 'Large'], ['Red']],
    ['Red', 'Large'],
    1,
  ],
  ['undefined while an option is missing', [['Red', 'Large']], ['Red'], undefined],
  ['undefined when nothing is chosen', [[], ['Red']], [], undefined],
])('the product variant for the chosen options is %s', (_, names, chosen, id) => {
  expect(getCombination(variants(...names), chosen.map(choice))?.id).toBe(id);
});

test.each<
  [string, { groups?: ShopProductOption[]; names?: string[][]; choices?: Choices }, boolean]
>([
  ['its options are not loaded', {}, false],
  ['it has no options', { groups: [] }, true],
  [
    'the required size is missing',
    { names: [['Large'], ['Sauce']], choices: { 2: choice('Sauce') } },
    false,
  ],
  ['the required size is chosen', { names: [['Large']], choices: { 1: choice('Large') } }, true],
  ['no variant matches', { names: [], choices: { 1: choice('Large') } }, false],
  ['the size was chosen and cleared', { names: [['Large']], choices: { 1: undefined } }, false],
])(
  'the guest can add a product only when its choices are complete: %s',
  (_, { groups, names, choices = {} }, isOrderable) => {
    const group = (id: number, type: string) => ({ id, type }) as ShopProductOption;
    const all = names ? [group(1, '4'), group(2, '1')] : groups;
    expect(validate(all, variants(...(names ?? [])), choices)).toBe(isOrderable);
  },
);

test('the guest’s choices are sorted by the id of the product option', () => {
  const names = getChosen({ 7: choice('Sauce'), 3: choice('Large') }).map(({ name }) => name);
  expect(names).toEqual(['Large', 'Sauce']);
});

test('adding the same variant again increases its quantity, updates its price and moves it to the end', () => {
  const line = (id: number, attributeComboId: number | undefined, totalPrice: number) => ({
    product: { id } as ShopProduct,
    options: [],
    attributeComboId,
    totalPrice,
  });
  const added = [line(1, 10, 3), line(1, 11, 4), line(2, undefined, 5), line(1, 10, 2.5)];
  const cart = added.reduce<CartItem[]>(addProductToCart, []);
  expect(cart.map(each => [each.product.id, each.attributeComboId, each.quantity])).toEqual([
    [1, 11, 1],
    [2, undefined, 1],
    [1, 10, 2],
  ]);
  expect([getItemCount(cart), getCartTotal(cart)]).toEqual([4, 14]);
  const without = updateQuantity(cart, { id: 1, attributeComboId: 10 }, 0);
  expect([without.length, getItemCount(without), getCartTotal(without)]).toEqual([3, 2, 9]);
  const rest = removeProductFromCart(cart, { id: 1, attributeComboId: 10 });
  expect(rest.map(each => each.attributeComboId)).toEqual([11, undefined]);
});

test.each([
  ['pickup', true, true, 'pickup'],
  ['deliver', true, true, 'deliver'],
  ['deliver', true, false, 'pickup'],
  ['pickup', false, true, 'deliver'],
  ['pickup', false, false, 'deliver'],
] as const)(
  'when the guest chooses %s and the shop offers pickup: %s, delivery: %s, the method is %s',
  (chosen, hasPickup, hasDeliver, method) => {
    expect(getMethod(chosen, { hasPickup, hasDeliver, deliveryCost: 0 })).toBe(method);
  },
);

test('a time slot belongs to its day in the park’s time zone', () => {
  const slots = ['2026-07-14T22:30:00Z', '2026-07-15T22:30:00Z', '2026-08-15T10:00:00Z', null].map(
    (dateTimeFrom, id) => ({ dateTimeFrom, id: String(id) }),
  );
  expect(getSlotsOfDay(slots, '2026-07-15')).toEqual([
    { id: '0', timeslot: Date.parse('2026-07-14T22:30:00Z') / 1000 },
  ]);
  expect(getSlotsOfDay(slots)).toEqual([]);
});

test('finds the chosen time slot while it is free and has not passed', () => {
  const slots = [{ id: 'a', timeslot: 10_000 }];
  expect(findSlot(slots, 10_000, 10_900)?.id).toBe('a');
  expect(findSlot(slots, 10_000, 10_901)).toBeUndefined();
  expect(findSlot(slots, 9_100, 9_000)).toBeUndefined();
});

test.each([
  [{}, true],
  [{ hasAgreed: false }, false],
  [{ name: '' }, false],
  [{ phone: '+' }, true],
  [{ phone: '06 call me' }, false],
  [{ email: 'anna@' }, false],
  [{ accommodationNumber: undefined }, false],
  [{ accommodationNumber: 'twelve' }, false],
  // The guest has left the field empty. This is valid, because not every guest has an accommodation
  // number.
  [{ accommodationNumber: '' }, true],
])('an order with %j is valid: %s', (changed, isComplete) => {
  const values = {
    method: 'pickup',
    name: 'Anna',
    phone: '+31 (6) 12-34',
    email: 'anna@example.org',
    accommodationNumber: ' 12 ',
    hasAgreed: true,
  } as const;
  expect(isOrderValid({ ...values, ...changed })).toBe(isComplete);
});

test.each([
  ['success', 'success', true],
  ['declined', 'cancelled', false],
  ['exception', 'failed', false],
  ['ok', 'failed', false],
  ['toString', 'failed', false],
])('the payment status "%s" means "%s"', (status, title, paid) => {
  const outcome = getPaymentOutcome(status);
  expect([outcome.title, outcome.paid]).toEqual([`app.shop.payment.${title}.title`, paid]);
});

test.each([
  ['7', 7],
  ['0', 0],
  ['-1', undefined],
  ['seven', undefined],
  ['', undefined],
])('the shop id "%s" in a link is read as %s', (text, shopId) =>
  expect(readShopId(text)).toBe(shopId),
);
