import { lazyParts } from '@/app/components/lazyParts';
import { screenGroup } from '@/app/core/screenGroup';

declare module '@/app/core/routes' {
  interface Routes {
    /** Where to eat at a park; without a code at the selected one. */
    FoodAndDrinks: { parkCode?: string };
    PaymentConfirmation: { shopId: string; status: string };
  }
}

const { part } = lazyParts(() => import('./screens'));

export const useFoodAndDrinksScreens = screenGroup({
  FoodAndDrinks: part('FoodAndDrinks'),
  PaymentConfirmation: part('PaymentConfirmation'),
});
