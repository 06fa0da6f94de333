import type { View } from '@/platform/map';
import {
  getMarkersWithinRadius,
  getMetersPerPixel,
  isCoordinateInRegion,
  MIN_SIZE,
} from './geometry';
import { type MapMarker, ZOOM_LEVEL_ALWAYS_SHOW_MARKERS } from './marker';

/** The markers that have a card: close up all that are seen, else those that the guest asked for. */
export function markersWithCard(markers: MapMarker[], { region, zoom }: View, scaleFrom: number) {
  if (zoom > ZOOM_LEVEL_ALWAYS_SHOW_MARKERS) {
    return markers.filter(marker => isCoordinateInRegion(region, marker));
  }
  const radius = (getMetersPerPixel(region.latitude, zoom) * MIN_SIZE) / 2;
  return markers.filter(
    marker =>
      marker.includedInCategory ||
      (zoom > scaleFrom &&
        marker.markerMode === 'scale' &&
        getMarkersWithinRadius(markers, marker, radius).length === 1),
  );
}

/** "HH:mm" texts. An end at or before the start lies on the next day. */
interface Period {
  start: string;
  end: string;
}

const endsNextDay = ({ start, end }: Period) => end <= start;

/** Whether one of today's hours runs, or one of yesterday's that goes on past midnight. */
export const isOpenAt = (now: string, today: Period[], yesterday: Period[]) =>
  today.some(period => now > period.start && (now < period.end || endsNextDay(period))) ||
  yesterday.some(period => endsNextDay(period) && now < period.end);
