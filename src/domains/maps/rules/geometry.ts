import { metresBetween } from '@/core/distance';
import type { Bounds, MapRegion, Place } from '@/platform/map';

// What is marked as a worklet also runs on the UI thread, where markers follow the camera.

/** Points across a marker of full size. */
export const MIN_SIZE = 40;

/** How far one point of the screen reaches on the ground. */
export function getMetersPerPixel(latitude: number, zoom: number) {
  'worklet';
  return ((156543.03392 * Math.cos((latitude * Math.PI) / 180)) / 2 ** zoom) * 0.666;
}

/** Degrees of longitude that fit a zoom. */
export const getLongitudeDeltaFromZoom = (zoom: number) => 360 / 2 ** zoom;

/** The edges belong to it. */
export function isCoordinateInRegion(region: MapRegion, { latitude, longitude }: Place) {
  'worklet';
  return (
    Math.abs(latitude - region.latitude) <= region.latitudeDelta / 2 &&
    Math.abs(longitude - region.longitude) <= region.longitudeDelta / 2
  );
}

/** As a map draws latitudes. */
const stretch = (latitude: number) => Math.asinh(Math.tan((latitude * Math.PI) / 180));

/** Where a place shows on a map of the region, in parts of its width and height from the upper left corner. */
export function getPlaceInRegion(region: MapRegion, { latitude, longitude }: Place) {
  const { west, south, east, north } = boundsOf(region);
  return {
    x: (longitude - west) / (east - west),
    y: (stretch(north) - stretch(latitude)) / (stretch(north) - stretch(south)),
  };
}

/** Outside of twice the region: around a park a guest is still there. */
export const isOutOfBounds = (region: MapRegion, { latitude, longitude }: Place) =>
  Math.abs(latitude - region.latitude) > region.latitudeDelta ||
  Math.abs(longitude - region.longitude) > region.longitudeDelta;

/** The smallest box around some places; there has to be one. */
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

/** A box that is at least so many degrees of longitude wide, with its middle where it was. */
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

/** Degrees. What a park without a map, or with a single place on it, is taken to measure. */
const SMALLEST_PARK = 0.05;

/** Where a park lies, by what stands in it. */
export function getParkRegion(places: Place[], centre: Place): MapRegion {
  const { west, south, east, north } = getBoundsFromMarkers(places.length ? places : [centre]);
  return {
    latitude: (south + north) / 2,
    longitude: (west + east) / 2,
    latitudeDelta: places.length > 1 ? north - south : SMALLEST_PARK,
    longitudeDelta: places.length > 1 ? east - west : SMALLEST_PARK,
  };
}

/** The box around a place that shows at a zoom, in the shape of what is seen now. */
export function getBoundsAroundCoordinate(place: Place, zoom: number, seen: MapRegion): Bounds {
  const longitudeDelta = getLongitudeDeltaFromZoom(zoom);
  const latitudeDelta = longitudeDelta * (seen.latitudeDelta / seen.longitudeDelta);
  return boundsOf({ ...place, latitudeDelta, longitudeDelta });
}

/** The closer of two markers than so many metres, in their order; one at the place itself counts. */
export function getMarkersWithinRadius<Item extends Place>(
  markers: Item[],
  place: Place,
  radius: number,
) {
  'worklet';
  return markers.filter(marker => metresBetween(marker, place) < radius);
}

/** The same, nearest first. Without a radius all of them. */
export function getSortedMarkersWithinRadius<Item extends Place>(
  markers: Item[],
  place: Place,
  radius = Infinity,
) {
  return getMarkersWithinRadius(markers, place, radius).sort(
    (a, b) => metresBetween(a, place) - metresBetween(b, place),
  );
}

/** Metres between two markers, from which on so many of nine steps towards zoom 20 part them. */
const steps = [18, 16, 14, 12, 10, 8, 6, 3, 2];

/** The zoom at which two markers that lie so many metres apart no longer cover each other. */
export function getZoomLevelFromRadius(metres: number, base: number) {
  const step = steps.findIndex(distance => metres >= distance);
  return step < 0 ? 20 : base + (step * (20 - base)) / 9;
}
