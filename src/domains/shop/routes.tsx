import { overlay, screenGroup } from '@/core/screenGroup';
import { lazyComponents } from '@/ui/lazyComponents';
import type { FacilityMenu } from './data/menus';

interface Shop {
  shopId: number;
  facilityId: string;
}

declare module '@/core/routes' {
  interface Routes {
    /** The restaurants and shops of a park. */
    FoodAndDrinks: { parkCode: string };
    FoodAndDrinksDetail: { id: string; parkCode: string };
    /** `restaurantId` is the facility's `reservationId`. */
    TableBooking: { restaurantId: string; parkCode: string };
    FoodMenu: { menu: FacilityMenu; title: string; parkCode: string };
    PaymentConfirmation: { shopId: string; status: string };
    /** Online shop of a restaurant or supermarket at the park. */
    ProductCategories: Shop;
    ProductOptions: { id: number; categoryId: number };
    Cart: Shop;
    /**
     * Popup for the quantity of a product in the cart. `id` identifies the product, and
     * `attributeComboId` its variant.
     */
    QuantityPopup: { id: number; attributeComboId?: number };
    CompleteOrder: Shop;
  }
}

const { part } = lazyComponents(() => import('./screens'));

export const useFoodAndDrinksScreens = screenGroup({
  FoodAndDrinks: part('FoodAndDrinks'),
  FoodAndDrinksDetail: part('FoodAndDrinksDetail'),
  TableBooking: part('TableBookingWrapper'),
  FoodMenu: part('FoodMenu'),
  PaymentConfirmation: part('PaymentConfirmation'),
  ProductCategories: part('ProductCategories'),
  ProductOptions: part('ProductOptions'),
  Cart: part('Cart'),
  QuantityPopup: { component: part('QuantityPopup'), options: overlay('fade', 'transparent') },
  CompleteOrder: part('CompleteOrder'),
});
