import '@/ui/lateModules';

export { Cart } from './Cart';
export { CompleteOrder } from './CompleteOrder';
export { FoodAndDrinks } from './FoodAndDrinks';
export { FoodAndDrinksDetail } from './FoodAndDrinksDetail';
export { FoodMenu } from './FoodMenu';
export { PaymentConfirmation } from './PaymentConfirmation';
export { ProductCategories } from './ProductCategories';
export { ProductOptions } from './ProductOptions';
export { QuantityPopup } from './QuantityPopup';
export { TableBookingWrapper } from './TableBookingWrapper';
