import type { ShopProduct } from '../data/catalogue';

/** The value that the guest has chosen for a product option. */
export interface ChosenOption {
  id: number;
  name: string;
  price: number;
}

/** Line of the cart. Two lines never have the same `product.id` and `attributeComboId`. */
export interface CartItem {
  product: ShopProduct;
  quantity: number;
  options: ChosenOption[];
  /** Price of one piece, including its options. */
  totalPrice: number;
  /**
   * Id of the product's variant with the chosen options. It is undefined for a product without
   * options.
   */
  attributeComboId?: number;
}

interface LineId {
  /** Id of the product. */
  id: number;
  attributeComboId?: number;
}

const isLine =
  ({ id, attributeComboId }: LineId) =>
  (line: CartItem) =>
    line.product.id === id && line.attributeComboId === attributeComboId;

export const findLine = (cart: CartItem[], id: LineId) => cart.find(isLine(id));

export const getItemCount = (cart: CartItem[]) =>
  cart.reduce((count, { quantity }) => count + quantity, 0);

export const getCartTotal = (cart: CartItem[]) =>
  cart.reduce((total, { totalPrice, quantity }) => total + totalPrice * quantity, 0);

export const getOptionNames = ({ options }: CartItem) => options.map(({ name }) => name).join(', ');

/**
 * Adds one piece of a product to the cart. If the cart already contains the product, its line moves
 * to the end.
 */
export function addProductToCart(cart: CartItem[], added: Omit<CartItem, 'quantity'>): CartItem[] {
  const { product, attributeComboId, totalPrice } = added;
  const line = findLine(cart, { id: product.id, attributeComboId });
  if (!line) return [...cart, { ...added, quantity: 1 }];
  const raised = { ...line, totalPrice, quantity: line.quantity + 1 };
  return [...cart.filter(each => each !== line), raised];
}

export const updateQuantity = (cart: CartItem[], id: LineId, quantity: number) =>
  cart.map(line => (isLine(id)(line) ? { ...line, quantity } : line));

export const removeProductFromCart = (cart: CartItem[], id: LineId) =>
  cart.filter(line => !isLine(id)(line));
