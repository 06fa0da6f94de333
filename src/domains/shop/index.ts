export { CartProvider } from './data/cart';
export { useFoodAndDrinksScreens } from './routes';
