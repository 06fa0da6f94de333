import { CalmPage } from '@/app/components/CalmPage';

export { Onboarding } from './onboarding/Onboarding';

export const BookingsOnboarding = () => <CalmPage closes />;
export const Notifications = () => <CalmPage title="app.notificationcenter.messages" closes />;
export const NotificationDetail = () => <CalmPage title="app.notificationcenter.message" closes />;
export const LocationServicesOverlayWrapper = () => (
  <CalmPage title="app.profile.locationServices" closes />
);
