import { lazyParts } from '@/app/components/lazyParts';
import { screenGroup } from '@/app/core/screenGroup';
import type { FacilityMenu } from './data/menus';

declare module '@/app/core/routes' {
  interface Routes {
    /** Where to eat at a park; without a code at the selected one. */
    FoodAndDrinks: { parkCode?: string };
    FoodAndDrinksDetail: { id: string; parkCode?: string };
    FoodMenu: { menu: FacilityMenu; title: string };
    PaymentConfirmation: { shopId: string; status: string };
  }
}

const { part } = lazyParts(() => import('./screens'));

export const useFoodAndDrinksScreens = screenGroup({
  FoodAndDrinks: part('FoodAndDrinks'),
  FoodAndDrinksDetail: part('FoodAndDrinksDetail'),
  FoodMenu: part('FoodMenu'),
  PaymentConfirmation: part('PaymentConfirmation'),
});
