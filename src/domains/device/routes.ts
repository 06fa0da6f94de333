import { lazyParts } from '@/app/components/lazyParts';

const { part } = lazyParts(() => import('./screens'));

export const Onboarding = part('Onboarding');
export const BookingsOnboarding = part('BookingsOnboarding');
export const Notifications = part('Notifications');
export const NotificationDetail = part('NotificationDetail');
export const LocationServicesOverlayWrapper = part('LocationServicesOverlayWrapper');
