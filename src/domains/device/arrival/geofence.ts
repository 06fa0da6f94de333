import { brand } from '@/core/brand';
import { geofenceService } from '@/platform/geofence';
import { openStorage } from '@/platform/storage';
import { processGeofenceBreach } from './breach';

const { add, remove, removeAll, renew, getRegisteredGeofences } = geofenceService;

/**
 * True for Tovema, because this brand checks in camping guests when their phone arrives at the
 * park.
 */
export const checksInByLocation = brand === 'TVK';

/** Functions for the geofences that check in camping guests on arrival. */
export const Geofence = {
  add,
  remove,
  removeAll,
  renew,
  getRegisteredGeofences,

  /**
   * Starts to handle geofence events. Does nothing in the Orlimont app, which uses no geofences.
   */
  listenForEvents() {
    if (!checksInByLocation) return;
    geofenceService.listen(async (transition, id) => {
      // After an update of the app, this code may run before the guest has opened the new version.
      // `openStorage` then moves the data that the old version has stored.
      await openStorage();
      await processGeofenceBreach(transition, id);
    });
  },
};
