import type { Channel } from '@/platform/notifications';

/**
 * Android channel of the notification at the arrival. Never change its id, because Android stores
 * the guest's settings with it.
 */
export const geofenceChannel: Channel = {
  id: 'geofence',
  name: 'Channel for Tovema geofences',
  sound: 'bird.wav',
};
