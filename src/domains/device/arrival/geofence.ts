import { brand } from '@/core/brand';
import { geofenceService } from '@/platform/geofence';
import { openStorage } from '@/platform/storage';
import { processGeofenceBreach } from './breach';

const { add, remove, removeAll, renew, getRegisteredGeofences } = geofenceService;

/** The camping guests' arrival, noticed by the phone. */
export const Geofence = {
  add,
  remove,
  removeAll,
  renew,
  getRegisteredGeofences,

  /** Nobody checks in by it in the second brand. */
  listenForEvents() {
    if (brand === 'ORX') return;
    geofenceService.listen(async (transition, id) => {
      // The phone may wake the app before its first start after an update.
      await openStorage();
      await processGeofenceBreach(transition, id);
    });
  },
};
