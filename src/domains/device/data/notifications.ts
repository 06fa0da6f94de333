import { useEffect } from 'react';
import { notifications } from '@/platform/notifications';
import { permissions } from '@/platform/permissions';
import { geofenceChannel } from '../arrival/channel';

/** Prompts for the permission to show notifications, and creates Android’s notification channel. */
export function useNotifications() {
  useEffect(() => {
    permissions.request('notifications').catch(console.log);
    notifications.createChannel(geofenceChannel).catch(console.log);
  }, []);
}
