/**
 * Exports the geofence functions without loading any screens, because the phone can start the app
 * in the background.
 */
export { Geofence } from './arrival/geofence';
export {
  changeGeofences,
  GEOFENCE_RADIUS,
  type GeofenceRecord,
  getGeofenceId,
  getGeofencesFromStorage,
  IDENTIFIER_LATITUDE_INDEX,
  IDENTIFIER_LONGITUDE_INDEX,
  IDENTIFIER_NAME_INDEX,
  KEY_GEOFENCE_TESTING,
} from './arrival/geofenceRecords';
