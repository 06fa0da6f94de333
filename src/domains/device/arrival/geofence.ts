import { brand } from '@/core/brand';
import { geofenceService } from '@/platform/geofence';
import { openStorage } from '@/platform/storage';
import { processGeofenceBreach } from './breach';

const { add, remove, removeAll, renew, getRegisteredGeofences } = geofenceService;

/** Geofences that check in camping guests at their arrival. */
export const Geofence = {
  add,
  remove,
  removeAll,
  renew,
  getRegisteredGeofences,

  /** Starts to handle geofence events. Orlimont has no check-in by geofence. */
  listenForEvents() {
    if (brand === 'ORX') return;
    geofenceService.listen(async (transition, id) => {
      // After an update, the phone may start this code before the app itself has been opened.
      await openStorage();
      await processGeofenceBreach(transition, id);
    });
  },
};
