import type { Bounds, Place } from '@/platform/map';
import { getBoundsFromMarkers, getLongitudeDeltaFromZoom, widen } from './geometry';
import type { MapMarker } from './marker';

/** Degrees of longitude around a single house. */
const AROUND_HOUSE = 0.0006;

interface Answer {
  markers: MapMarker[];
  units: (Place & { text: string })[];
  searchString: string;
  scaleFrom: number;
}

/** Where to look for an answer: at the house with that number, else at all that belongs to it. */
export function findPlaceToFit({ markers, units, searchString, scaleFrom }: Answer): Bounds | null {
  const house = searchString && units.find(({ text }) => text === searchString);
  if (house) return widen(getBoundsFromMarkers([house]), AROUND_HOUSE);
  // Emergency exits lie far out.
  const found = markers.filter(
    ({ includedInCategory, title }) =>
      includedInCategory && !title.toLowerCase().includes('nooduitgang'),
  );
  if (found.length === 0) return null;
  return widen(getBoundsFromMarkers(found), getLongitudeDeltaFromZoom(scaleFrom - 0.01));
}
