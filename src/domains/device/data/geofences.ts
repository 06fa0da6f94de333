/** The camping guests' arrival, noticed by the phone. */
export const Geofence = { listenForEvents() {} };

/** Keeps the geofences in line with the active bookings. */
export const useGeofences = () => {};
