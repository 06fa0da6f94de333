interface Point {
  latitude: number;
  longitude: number;
}

const METRES_PER_DEGREE = 111_320;

/** Returns the approximate distance in metres. It is accurate enough within a park. */
export function distance(a: Point, b: Point) {
  const east = (a.longitude - b.longitude) * Math.cos((a.latitude * Math.PI) / 180);
  return Math.hypot(a.latitude - b.latitude, east) * METRES_PER_DEGREE;
}
