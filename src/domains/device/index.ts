export { useCurrentPermissions } from './data/currentPermissions';
export { useGeofences } from './data/geofences';
export {
  NotificationProvider,
  useHasUnreadMessages,
  useMessageList,
  useMessageListUpdater,
} from './data/NotificationProvider';
export { useNotifications } from './data/notifications';
export { usePermissions } from './data/permissions';
export { Onboarding, useDeviceScreens } from './routes';
export type { LocationPermissionLevel } from './rules/locationPermission';
export type { NotificationMessage } from './rules/message';
