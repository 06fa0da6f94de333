import { metresBetween } from '@/core/distance';
import type { Bounds, Place, View } from '@/platform/map';
import {
  getBoundsAroundCoordinate,
  getMetersPerPixel,
  getSortedMarkersWithinRadius,
  getZoomLevelFromRadius,
  MIN_SIZE,
} from './geometry';
import { findTapped, type MapMarker } from './marker';

/**
 * Returns the marker that a tap on the map selects. If the markers near the tap are too small or
 * too close together, the function returns a region to zoom to instead. Without markers near the
 * tap, `marker` is undefined.
 */
export function findTarget(
  markers: MapMarker[],
  place: Place,
  { region, zoom }: View,
  scaleFrom: number,
): { marker: MapMarker | undefined } | { bounds: Bounds } {
  const radius = (getMetersPerPixel(region.latitude, zoom) * MIN_SIZE) / 2;
  const near = getSortedMarkersWithinRadius(markers, place, radius);
  const marker = findTapped(near, markers, zoom, scaleFrom, radius);
  const [first, second] = near;
  if (marker || !first) return { marker };
  const apart = second && metresBetween(first, second);
  const closer = apart === undefined ? scaleFrom : getZoomLevelFromRadius(apart, scaleFrom);
  return { bounds: getBoundsAroundCoordinate(place, closer + 1, region) };
}
