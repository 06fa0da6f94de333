/** What runs without any screen. */
export { Geofence } from './arrival/geofence';
export { getGeofencesFromStorage, IDENTIFIER_NAME_INDEX } from './arrival/records';
