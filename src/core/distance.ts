interface Place {
  latitude: number;
  longitude: number;
}

/** Metres. */
const EARTH_RADIUS = 6_371_000;

/** Metres as the crow flies. Also runs on the UI thread, where markers follow the camera. */
export function metresBetween(from: Place, to: Place) {
  'worklet';
  const radians = Math.PI / 180;
  const north = Math.sin(((to.latitude - from.latitude) * radians) / 2) ** 2;
  const east = Math.sin(((to.longitude - from.longitude) * radians) / 2) ** 2;
  const shrink = Math.cos(from.latitude * radians) * Math.cos(to.latitude * radians);
  return 2 * EARTH_RADIUS * Math.asin(Math.sqrt(north + shrink * east));
}
