import { screenGroup } from '@/core/screenGroup';
import { part } from './lazy';

interface Stay {
  parkCode: string;
  accommodationCode: string;
}

declare module '@/core/routes' {
  interface Routes {
    CheckinConfirmation: Stay;
    CheckoutNowConfirmation: Stay & { hasConnectingReservation: boolean; hasOpenCredit: boolean };
  }
}

export const useStayScreens = screenGroup({
  CheckinConfirmation: part('CheckinConfirmation'),
  CheckoutNowConfirmation: part('CheckoutNowConfirmation'),
});
