export {
  Geofence,
  getGeofencesFromStorage,
  IDENTIFIER_NAME_INDEX,
  useGeofences,
} from './data/geofences';
export {
  NotificationProvider,
  useHasUnreadMessages,
  useMessageList,
  useMessageListUpdater,
} from './data/messages';
export { useNotifications } from './data/notifications';
export { LocationServicesOverlayWrapper, Onboarding, useDeviceScreens } from './routes';
export type { NotificationMessage } from './rules/message';
