import type { Channel } from '@/platform/notifications';

/**
 * Android’s notification channel for the notification on arrival. Never change its id, because
 * Android stores the guest’s settings under this id.
 */
export const geofenceChannel: Channel = {
  id: 'geofence',
  name: 'Channel for Tovema geofences',
  sound: 'bird.wav',
};
