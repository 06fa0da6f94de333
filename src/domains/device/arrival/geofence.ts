import { brand } from '@/core/brand';
import { geofenceService } from '@/platform/geofence';
import { openStorage } from '@/platform/storage';
import { processGeofenceBreach } from './breach';

const { add, remove, removeAll, renew, getRegisteredGeofences } = geofenceService;

/** True for the brand that checks in camping guests on arrival, even while the app is closed. */
export const checksInByLocation = brand === 'TVK';

/** Geofences that check in camping guests at their arrival. */
export const Geofence = {
  add,
  remove,
  removeAll,
  renew,
  getRegisteredGeofences,

  /** Starts to handle geofence events, which only Tovema uses. */
  listenForEvents() {
    if (!checksInByLocation) return;
    geofenceService.listen(async (transition, id) => {
      // After an update, the phone may start this code before the app itself has been opened.
      await openStorage();
      await processGeofenceBreach(transition, id);
    });
  },
};
