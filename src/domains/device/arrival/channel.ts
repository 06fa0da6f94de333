import type { Channel } from '@/platform/notifications';

/** The channel of the arrival's notices. Its id stays: the phone keeps the guest's settings by it. */
export const geofenceChannel: Channel = {
  id: 'geofence',
  name: 'Channel for Tovema geofences',
  sound: 'bird.wav',
};
