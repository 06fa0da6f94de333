interface Place {
  latitude?: number | null;
  longitude?: number | null;
}

const EARTH_RADIUS = 6371;
const radians = (degrees: number) => (degrees * Math.PI) / 180;

function kilometresBetween(a: Required<Place>, b: Required<Place>) {
  const [from, to] = [radians(Number(a.latitude)), radians(Number(b.latitude))];
  const half = Math.sin((to - from) / 2) ** 2;
  const turn = Math.sin(radians(Number(b.longitude) - Number(a.longitude)) / 2) ** 2;
  return 2 * EARTH_RADIUS * Math.asin(Math.sqrt(half + Math.cos(from) * Math.cos(to) * turn));
}

const isKnown = (place?: Place | null): place is Required<Place> =>
  Boolean(place?.latitude && place.longitude);

/** "12 km" as the crow flies. Nothing for a place that is not known, which the service may put at 0. */
export const getDistanceText = (from?: Place | null, to?: Place | null) =>
  isKnown(from) && isKnown(to) ? `${Math.round(kilometresBetween(from, to))} km` : '';
