import { lazyScreen } from '@/app/components/lazyScreen';

const load = () => import('./screens');

export const Onboarding = lazyScreen(load, 'Onboarding');
export const BookingsOnboarding = lazyScreen(load, 'BookingsOnboarding');
export const Notifications = lazyScreen(load, 'Notifications');
export const NotificationDetail = lazyScreen(load, 'NotificationDetail');
export const LocationServicesOverlayWrapper = lazyScreen(load, 'LocationServicesOverlayWrapper');
