import { screenGroup } from '@/app/core/screenGroup';
import { KeyScreen, KeyShareAccept } from './screens';

interface KeyShare {
  firstName: string;
  middleName: string;
  lastName: string;
  bookingReference: string;
  activationCode: string;
  expiry: number;
  mainTenantFirstName: string;
  arrivalDate: number;
  departureDate: number;
}

declare module '@/app/core/routes' {
  interface Routes {
    KeyScreenPage: { showClose: true };
    KeyShareAccept: KeyShare;
  }
}

export const useKeyScreens = screenGroup({ KeyScreenPage: KeyScreen, KeyShareAccept });
