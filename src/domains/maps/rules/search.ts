import { editDistance } from '@/core/editDistance';
import type { Facility } from '@/records/facilities';
import type { ParkMapMetaData } from '../data/mapMetaData';
import type { MapMarker } from './marker';

/** Id of the category that is selected by default. */
export const BASEMAP = 'BASEMAP';

/**
 * Returns whether the text matches the query. The query may contain one typo per four characters,
 * and at most four typos.
 */
export function matchSearch(query: string, text: string) {
  const [wanted, given] = [query.toLowerCase(), text.toLowerCase()];
  if (given.includes(wanted)) return true;
  const allowed = Math.min(Math.floor(wanted.length * 0.25), 4);
  const isNear = (a: string, b: string) => editDistance(a, b) <= allowed;
  return (
    given.split(' ').some(word => word.length > 3 && isNear(wanted, word)) ||
    isNear(wanted.replaceAll(' ', ''), given.replaceAll(' ', ''))
  );
}

/** Returns whether the text is long enough for a search. Numbers can have a single digit. */
export const isSearch = (text: string) => text.length > 2 || /^\d+$/.test(text);

interface Filters {
  category: string;
  searchString: string;
  markers: MapMarker[];
  facilities: Facility[];
  categories: ParkMapMetaData['categories'];
  /** The guest's own accommodation number. */
  bookingUnitCode?: string | null | undefined;
}

/**
 * Enlarges the markers that match the category or the search, and makes all other markers smaller.
 */
export function applyFiltersToMarkers({
  category,
  searchString,
  markers,
  facilities,
  categories,
  bookingUnitCode,
}: Filters): MapMarker[] {
  const categoryTexts = new Map((categories ?? []).map(each => [each?.id, each?.text]));

  function isFound({ name, mapMetaData }: Facility) {
    const texts = [
      name,
      ...(mapMetaData?.filters ?? []).map(id => categoryTexts.get(id as never)),
      ...(mapMetaData?.keywords ?? []),
    ];
    return texts.some(text => text && matchSearch(searchString, text));
  }

  return markers.map(marker => {
    const facility = marker.facilityId && facilities.find(({ id }) => id === marker.facilityId);
    // A marker without a facility is the guest's own accommodation. It stays large in every search.
    if (!facility) return marker;
    if (bookingUnitCode && searchString.includes(bookingUnitCode)) {
      return { ...marker, markerMode: 'small' };
    }
    if (isSearch(searchString) && facility.name) {
      return isFound(facility)
        ? { ...marker, markerMode: 'large', includedInCategory: true }
        : { ...marker, markerMode: 'small' };
    }
    return facility.mapMetaData?.filters?.some(id => id === category)
      ? { ...marker, markerMode: 'large', includedInCategory: true }
      : marker;
  });
}
