import { metresBetween } from '@/core/distance';
import type { Bounds, MapRegion, Place } from '@/platform/map';

// Functions marked with 'worklet' also run on the UI thread, because the sizes of the markers are
// calculated there while the map moves.

/**
 * Diameter of a marker with an icon, in points. Markers without enough space are shown as smaller
 * dots, and the selected marker is larger.
 */
export const MIN_SIZE = 40;

/**
 * Returns how many metres one point of the screen covers. The factor 0.666 makes the result a third
 * too large, so that markers get more space. The exact factor for this map is 0.5.
 */
export function getMetersPerPixel(latitude: number, zoom: number) {
  'worklet';
  return ((156543.03392 * Math.cos((latitude * Math.PI) / 180)) / 2 ** zoom) * 0.666;
}

/**
 * Returns the approximate width of the visible region at a zoom level, in degrees of longitude. The
 * result is exact for a map that is 512 points wide.
 */
export const getLongitudeDeltaFromZoom = (zoom: number) => 360 / 2 ** zoom;

export function isCoordinateInRegion(region: MapRegion, { latitude, longitude }: Place) {
  'worklet';
  return (
    Math.abs(latitude - region.latitude) <= region.latitudeDelta / 2 &&
    Math.abs(longitude - region.longitude) <= region.longitudeDelta / 2
  );
}

/** Converts a latitude to the Mercator projection, which the map uses. */
const stretch = (latitude: number) => Math.asinh(Math.tan((latitude * Math.PI) / 180));

/**
 * Returns the position of coordinates on the map, as shares of its width and height from the upper
 * left corner.
 */
export function getPlaceInRegion(region: MapRegion, { latitude, longitude }: Place) {
  const { west, south, east, north } = boundsOf(region);
  return {
    x: (longitude - west) / (east - west),
    y: (stretch(north) - stretch(latitude)) / (stretch(north) - stretch(south)),
  };
}

/**
 * Returns whether the coordinates are far outside the region. Returns false just outside the
 * region, because the map should also show a guest who is near the park.
 */
export const isOutOfBounds = (region: MapRegion, { latitude, longitude }: Place) =>
  Math.abs(latitude - region.latitude) > region.latitudeDelta ||
  Math.abs(longitude - region.longitude) > region.longitudeDelta;

/** Returns the smallest region that contains all places. The list must not be empty. */
export function getBoundsFromMarkers(places: Place[]): Bounds {
  const latitudes = places.map(({ latitude }) => latitude);
  const longitudes = places.map(({ longitude }) => longitude);
  return {
    west: Math.min(...longitudes),
    south: Math.min(...latitudes),
    east: Math.max(...longitudes),
    north: Math.max(...latitudes),
  };
}

/** Widens the region to at least `span` degrees of longitude, and keeps its centre. */
export function widen(bounds: Bounds, span: number): Bounds {
  const missing = Math.max(0, span - (bounds.east - bounds.west)) / 2;
  return { ...bounds, west: bounds.west - missing, east: bounds.east + missing };
}

export const boundsOf = ({ latitude, longitude, ...span }: MapRegion): Bounds => ({
  west: longitude - span.longitudeDelta / 2,
  south: latitude - span.latitudeDelta / 2,
  east: longitude + span.longitudeDelta / 2,
  north: latitude + span.latitudeDelta / 2,
});

/** Width and height of the region for a park with fewer than two places on the map, in degrees. */
const SMALLEST_PARK = 0.05;

/**
 * Returns the smallest region that contains all places of a park. For a single place, the region
 * around it has the size `SMALLEST_PARK`. Without places, the region is around `centre`.
 */
export function getParkRegion(places: Place[], centre: Place): MapRegion {
  const { west, south, east, north } = getBoundsFromMarkers(places.length ? places : [centre]);
  return {
    latitude: (south + north) / 2,
    longitude: (west + east) / 2,
    latitudeDelta: places.length > 1 ? north - south : SMALLEST_PARK,
    longitudeDelta: places.length > 1 ? east - west : SMALLEST_PARK,
  };
}

/**
 * Returns the region around a place at a zoom level. It has the same aspect ratio as the visible
 * region.
 */
export function getBoundsAroundCoordinate(place: Place, zoom: number, seen: MapRegion): Bounds {
  const longitudeDelta = getLongitudeDeltaFromZoom(zoom);
  const latitudeDelta = longitudeDelta * (seen.latitudeDelta / seen.longitudeDelta);
  return boundsOf({ ...place, latitudeDelta, longitudeDelta });
}

/** Returns the markers within `radius` metres of a place, including one at the same coordinates. */
export function getMarkersWithinRadius<Item extends Place>(
  markers: Item[],
  place: Place,
  radius: number,
) {
  'worklet';
  return markers.filter(marker => metresBetween(marker, place) < radius);
}

/**
 * Returns the markers within `radius` metres of a place, nearest first. Without a radius, it
 * returns all markers.
 */
export function getSortedMarkersWithinRadius<Item extends Place>(
  markers: Item[],
  place: Place,
  radius = Infinity,
) {
  return getMarkersWithinRadius(markers, place, radius).sort(
    (a, b) => metresBetween(a, place) - metresBetween(b, place),
  );
}

/**
 * Distances between two markers, in metres. For each shorter distance in this list,
 * `getZoomLevelFromRadius` returns a higher zoom level.
 */
const steps = [18, 16, 14, 12, 10, 8, 6, 3, 2];

/**
 * Returns the zoom level at which two markers don't overlap. `metres` is the distance between them,
 * and `base` is the zoom level for markers that are far apart.
 */
export function getZoomLevelFromRadius(metres: number, base: number) {
  const step = steps.findIndex(distance => metres >= distance);
  return step < 0 ? 20 : base + (step * (20 - base)) / 9;
}
