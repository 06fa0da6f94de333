export { Geofence, useGeofences } from './data/geofences';
export {
  NotificationProvider,
  useHasUnreadMessages,
  useMessageList,
  useMessageListUpdater,
} from './data/messages';
export { useNotifications } from './data/notifications';
export { BookingsOnboarding, NotificationDetail, Notifications, Onboarding } from './routes';
