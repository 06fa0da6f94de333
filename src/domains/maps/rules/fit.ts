import type { Bounds, Place } from '@/platform/map';
import { getBoundsFromMarkers, getLongitudeDeltaFromZoom, widen } from './geometry';
import type { MapMarker } from './marker';

/** Width of the region around a single accommodation, in degrees of longitude. */
const AROUND_HOUSE = 0.0006;

interface Answer {
  markers: MapMarker[];
  units: (Place & { text: string })[];
  searchString: string;
  scaleFrom: number;
}

/**
 * Returns the region that the map shows after a search: the accommodation with the typed number, or
 * all matching markers.
 */
export function findPlaceToFit({ markers, units, searchString, scaleFrom }: Answer): Bounds | null {
  const house = searchString && units.find(({ text }) => text === searchString);
  if (house) return widen(getBoundsFromMarkers([house]), AROUND_HOUSE);
  // Leaves out emergency exits. They are at the edges of the park, so the map would otherwise
  // always show the whole park.
  const found = markers.filter(
    ({ includedInCategory, title }) =>
      includedInCategory && !title.toLowerCase().includes('nooduitgang'),
  );
  if (found.length === 0) return null;
  return widen(getBoundsFromMarkers(found), getLongitudeDeltaFromZoom(scaleFrom - 0.01));
}
