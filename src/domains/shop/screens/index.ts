export { FoodAndDrinks } from './FoodAndDrinks';
export { FoodAndDrinksDetail } from './FoodAndDrinksDetail';
export { FoodMenu } from './FoodMenu';
export { PaymentConfirmation } from './PaymentConfirmation';
