import { useState } from 'react';
import { useCurrentPermissions, usePermissions } from '@/domains/device';
import {
  changeGeofences,
  GEOFENCE_RADIUS,
  Geofence,
  type GeofenceRecord,
  getGeofenceId,
  KEY_GEOFENCE_TESTING,
} from '@/domains/device/background';
import { showAlert } from '@/platform/alert';
import { location } from '@/platform/location';

interface Place {
  latitude: number;
  longitude: number;
}

/** Coordinates of the cathedral in Utrecht. Testers walk around it to test a geofence. */
export const testPlace = { name: 'the Dom', latitude: 52.0907, longitude: 5.1214 };

const isSame = (a: GeofenceRecord, b: GeofenceRecord) => a.id === b.id && a.radius === b.radius;

export function useTestGeofences(refresh: () => void) {
  const { requestAndroidLocationPermissions } = usePermissions();
  const { currentPermission } = useCurrentPermissions();
  const [customRadius, setCustomRadius] = useState<number>();
  const radius = customRadius || GEOFENCE_RADIUS;

  const add = async ({ latitude, longitude }: Place) => {
    if (currentPermission !== 'always') return;
    const id = getGeofenceId(KEY_GEOFENCE_TESTING, latitude, longitude);
    try {
      await Geofence.add({ id, lat: latitude, lng: longitude, radius });
    } catch (error) {
      return showAlert(`Failed to add geofence. ${error}`);
    }
    const record: GeofenceRecord = {
      id,
      radius,
      arrivalNotificationTriggered: false,
      departureNotificationTriggered: false,
      arrivalDate: 0,
      bookingReference: '12345678',
      notificationTitle: 'Test geofence title',
      notificationText: 'Test geofence body',
    };
    changeGeofences(list => (list.some(other => isSame(other, record)) ? list : [...list, record]));
    refresh();
  };

  return {
    currentPermission,
    customRadius,
    setCustomRadius,
    radius,
    async addHere() {
      await requestAndroidLocationPermissions();
      try {
        await add(await location.getPosition());
      } catch (error) {
        showAlert(`Failed to add geofence. Could not get user location. ${error}`);
      }
    },
    async addTestPlace() {
      await requestAndroidLocationPermissions();
      await add(testPlace);
    },
    async removeAll() {
      await Geofence.removeAll();
      changeGeofences(() => []);
      refresh();
    },
    /** Stops watching a geofence. `withRecord` also deletes the app’s own record of it. */
    async remove(id: string, withRecord: boolean) {
      await Geofence.remove(id);
      if (withRecord) changeGeofences(list => list.filter(record => record.id !== id));
      refresh();
    },
  };
}
