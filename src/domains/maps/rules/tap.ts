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
 * Returns what happens after a tap on the map. The result is a marker to select, or a region to
 * zoom to if the markers there are too small or too close together. Without markers nearby,
 * `marker` is undefined.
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
