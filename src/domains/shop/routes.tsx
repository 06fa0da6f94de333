import { lazyParts } from '@/app/components/lazyParts';
import { screenGroup } from '@/app/core/screenGroup';

declare module '@/app/core/routes' {
  interface Routes {
    PaymentConfirmation: { shopId: string; status: string };
  }
}

const { part } = lazyParts(() => import('./screens'));

export const useFoodAndDrinksScreens = screenGroup({
  PaymentConfirmation: part('PaymentConfirmation'),
});
