interface Place {
  latitude: number;
  longitude: number;
}

/** Radius of the earth, in kilometres. */
const EARTH_RADIUS = 6371;

// Both functions in this file are worklets, because map markers call them on the UI thread.

/** Returns the shortest distance between two points. The coordinates are in degrees. */
function getDistanceFromLatLonInKm(lat1: number, lon1: number, lat2: number, lon2: number) {
  'worklet';
  const radians = Math.PI / 180;
  const north = Math.sin(((lat2 - lat1) * radians) / 2) ** 2;
  const east = Math.sin(((lon2 - lon1) * radians) / 2) ** 2;
  const shrink = Math.cos(lat1 * radians) * Math.cos(lat2 * radians);
  return 2 * EARTH_RADIUS * Math.asin(Math.sqrt(north + shrink * east));
}

export function metresBetween(from: Place, to: Place) {
  'worklet';
  const { latitude, longitude } = to;
  return getDistanceFromLatLonInKm(from.latitude, from.longitude, latitude, longitude) * 1000;
}
