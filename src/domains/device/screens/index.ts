import '@/ui/lateModules';

export { LocationServicesOverlayWrapper } from './location/LocationServicesOverlay';
export { NotificationDetail } from './messages/NotificationDetail';
export { Notifications } from './messages/Notifications';
export { BookingsOnboarding } from './newBooking/BookingsOnboarding';
export { Onboarding } from './onboarding/Onboarding';
