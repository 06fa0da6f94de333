import { screenGroup } from '@/core/screenGroup';
import { lazyComponents } from '@/ui/lazyComponents';
import type { NotificationMessage } from './rules/message';

declare module '@/core/routes' {
  interface Routes {
    Onboarding: undefined;
    BookingsOnboarding: { mock?: true };
    Notifications: undefined;
    NotificationDetail: { message: NotificationMessage };
    LocationServicesOverlay: undefined;
  }
}

const { part } = lazyComponents(() => import('./screens'));

export const Onboarding = part('Onboarding');

export const useDeviceScreens = screenGroup({
  BookingsOnboarding: part('BookingsOnboarding'),
  Notifications: part('Notifications'),
  NotificationDetail: part('NotificationDetail'),
  LocationServicesOverlay: part('LocationServicesOverlayWrapper'),
});
