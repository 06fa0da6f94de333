import type { Place, View } from '@/platform/map';
import type { IconName } from '@/ui/icons/CustomIcon';
import type { ColorKey } from '@/ui/theme/themes';
import {
  getMarkersWithinRadius,
  getMetersPerPixel,
  isCoordinateInRegion,
  MIN_SIZE,
} from './geometry';

/**
 * Size of a marker: "small" is always a dot, and "large" is always in full size. "scale" depends on
 * the zoom level and on the neighbouring markers.
 */
type MarkerModes = 'small' | 'scale' | 'large';

export interface MarkerButton {
  text: string;
  type: 'primary' | 'tertiary';
  icon?: IconName;
  onPress: () => void;
}

export interface MapMarker extends Place {
  id: string;
  markerMode: MarkerModes;
  title: string;
  subtitle?: string | undefined;
  image?: string | null | undefined;
  icon?: IconName;
  /** Colour of the marker's icon and dot. The default is "primary". */
  color?: ColorKey;
  /** Text beside the icon in the marker. */
  text?: string;
  buttons?: MarkerButton[];
  facilityId?: string;
  /** True if the marker belongs to the selected category or the search results. */
  includedInCategory?: boolean;
  /** Types of waste that a waste point accepts. */
  types?: { color: string; label: string }[];
}

export const DOT_SIZE = 12;

/** Zoom level above which all markers are shown in full size. */
export const ZOOM_LEVEL_ALWAYS_SHOW_MARKERS = 19;

export interface Zooms {
  /** Zoom level above which a marker without neighbours is shown in full size. */
  scaleAbove: number;
  /**
   * Zoom levels between which the markers are visible. The map of all parks shows countries at low
   * zoom levels, and parks at high zoom levels.
   */
  visibleAbove?: number;
  visibleBelow?: number;
}

/**
 * Returns the diameter of each marker, in points, by the marker's id. Hidden markers have the
 * diameter 0.
 */
export function sizesOf(
  markers: Pick<MapMarker, 'id' | 'markerMode' | keyof Place>[],
  { region, zoom }: View,
  { scaleAbove, visibleAbove = 0, visibleBelow = Infinity }: Zooms,
): Record<string, number> {
  'worklet';
  const radius = (getMetersPerPixel(region.latitude, zoom) * MIN_SIZE) / 2;
  const sizes: Record<string, number> = {};
  for (const marker of markers) {
    const { id, markerMode } = marker;
    let isFull = markerMode === 'large';
    if (markerMode === 'scale' && isCoordinateInRegion(region, marker)) {
      isFull =
        zoom > ZOOM_LEVEL_ALWAYS_SHOW_MARKERS ||
        (zoom > scaleAbove && getMarkersWithinRadius(markers, marker, radius).length === 1);
    }
    const isSeen = zoom > visibleAbove && zoom < visibleBelow;
    sizes[id] = isSeen ? (isFull ? MIN_SIZE : DOT_SIZE) : 0;
  }
  return sizes;
}

/**
 * Returns the first marker in `near` that is shown in full size. `near` contains the markers near a
 * tap, nearest first. The function looks for neighbours in `all`, because a marker with neighbours
 * can be a dot.
 */
export function findTapped(
  near: MapMarker[],
  all: MapMarker[],
  zoom: number,
  scaleFrom: number,
  radius: number,
) {
  return near.find(
    marker =>
      marker.markerMode === 'large' ||
      (marker.markerMode === 'scale' &&
        zoom >= scaleFrom &&
        getMarkersWithinRadius(all, marker, radius).length === 1),
  );
}
