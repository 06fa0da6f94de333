export { CartProvider } from './data/cart';
export { PaymentConfirmation, useFoodAndDrinksScreens } from './routes';
