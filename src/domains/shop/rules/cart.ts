import type { ShopProduct } from '../data/catalogue';

/** One value of an option group, as the guest chose it. */
export interface ChosenOption {
  id: number;
  name: string;
  price: number;
}

/** One line of the basket. Its product and its combination tell it from the others. */
export interface CartItem {
  product: ShopProduct;
  quantity: number;
  options: ChosenOption[];
  /** Of one piece, with its options. */
  totalPrice: number;
  /** The variant that the options make; nothing for a product without any. */
  attributeComboId?: number;
}

interface LineId {
  /** The product's. */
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

/** One more of what is there already, or a line of its own. What was added last stands last. */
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
