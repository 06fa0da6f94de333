import { CalmPage } from '@/app/components/CalmPage';

export { LocationServicesOverlayWrapper } from './location/LocationServicesOverlay';
export { NotificationDetail } from './messages/NotificationDetail';
export { Notifications } from './messages/Notifications';
export { Onboarding } from './onboarding/Onboarding';

export const BookingsOnboarding = () => <CalmPage closes />;
