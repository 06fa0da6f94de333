import { useEffect } from 'react';
import { notifications } from '@/platform/notifications';
import { permissions } from '@/platform/permissions';
import { geofenceChannel } from '../arrival/channel';

/** Asks for the permission to post notices, and prepares the channel of the arrival's. */
export function useNotifications() {
  useEffect(() => {
    permissions.request('notifications').catch(console.log);
    notifications.createChannel(geofenceChannel).catch(console.log);
  }, []);
}
