import type { View } from '@/platform/map';
import {
  getMarkersWithinRadius,
  getMetersPerPixel,
  isCoordinateInRegion,
  MIN_SIZE,
} from './geometry';
import { type MapMarker, ZOOM_LEVEL_ALWAYS_SHOW_MARKERS } from './marker';

/**
 * Returns the markers whose cards the guest can swipe through. At a high zoom, these are all
 * visible markers. Otherwise they are the search results and the markers that are shown in full
 * size.
 */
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

interface Period {
  /** Start as "HH:mm". */
  start: string;
  /** End as "HH:mm". If it isn't later than the start, it is on the next day. */
  end: string;
  displayHint?: string | null;
}

const endsNextDay = ({ start, end }: Period) => end <= start;
const hasHint = ({ displayHint }: Period, hint: string) => displayHint?.toLowerCase() === hint;

/**
 * Returns whether a facility is open at the time `now`, given as "HH:mm". A period of yesterday
 * also counts if it ends after midnight.
 */
export function isOpenAt(now: string, today: Period[], yesterday: Period[]) {
  const isOpenToday = (period: Period) =>
    hasHint(period, 'openallday') ||
    (now > period.start && (now < period.end || endsNextDay(period)));
  const isStillOpen = (period: Period) => endsNextDay(period) && now < period.end;
  // Ignores periods with the hint "closedallday", because their times have no meaning.
  const isUsed = (period: Period) => !hasHint(period, 'closedallday');
  return today.filter(isUsed).some(isOpenToday) || yesterday.filter(isUsed).some(isStillOpen);
}
