export { FoodAndDrinks } from './FoodAndDrinks';
export { PaymentConfirmation } from './PaymentConfirmation';
