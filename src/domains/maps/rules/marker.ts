import type { Place, View } from '@/platform/map';
import type { IconName } from '@/ui/icons/CustomIcon';
import type { ColorKey } from '@/ui/theme/themes';
import {
  getMarkersWithinRadius,
  getMetersPerPixel,
  isCoordinateInRegion,
  MIN_SIZE,
} from './geometry';

/** Always a dot, as large as zoom and neighbours allow, or always large. */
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
  /** Of the icon and the dot; "primary" without it. */
  color?: ColorKey;
  /** Stands in the marker beside its icon. */
  text?: string;
  buttons?: MarkerButton[];
  facilityId?: string;
  /** Belongs to the chosen category or to what was searched for. */
  includedInCategory?: boolean;
  /** What a waste point takes. */
  types?: { color: string; label: string }[];
}

export const DOT_SIZE = 12;

/** Above it every marker has room. */
export const ZOOM_LEVEL_ALWAYS_SHOW_MARKERS = 19;

export interface Zooms {
  /** Above it a marker without neighbours is drawn in full. */
  scaleAbove: number;
  /** Between these it is drawn at all. */
  visibleAbove?: number;
  visibleBelow?: number;
}

/** Points across each marker by its id, while it is not the selected one: 0, a dot or in full. */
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

/** The nearest marker that a tap can mean, among those near it. */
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
