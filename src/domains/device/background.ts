/** Extra entry point with the exports for code that runs without a screen. */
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
