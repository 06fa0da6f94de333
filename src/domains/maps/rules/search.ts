import type { Facility } from '@/domains/bookings';
import type { ParkMapMetaData } from '../data/mapMetaData';
import type { MapMarker } from './marker';

/** The category that shows while no other is chosen. */
export const BASEMAP = 'BASEMAP';

/** How many letters have to be added, left out or replaced to make one text of the other. */
export function editDistance(a: string, b: string) {
  let row = Array.from({ length: b.length + 1 }, (_, index) => index);
  for (let i = 1; i <= a.length; i++) {
    const next = [i];
    for (let j = 1; j <= b.length; j++) {
      const replaced = (row[j - 1] ?? 0) + Number(a[i - 1] !== b[j - 1]);
      next.push(Math.min((row[j] ?? 0) + 1, (next[j - 1] ?? 0) + 1, replaced));
    }
    row = next;
  }
  return row.at(-1) ?? 0;
}

/** Forgives a typing error in every four letters, up to four. */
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

/** Two letters find too much; a house number may have a single figure. */
export const isSearch = (text: string) => text.length > 2 || /^\d+$/.test(text);

interface Filters {
  category: string;
  searchString: string;
  markers: MapMarker[];
  facilities: Facility[];
  categories: ParkMapMetaData['categories'];
  /** Of the guest's own house or pitch. */
  bookingUnitCode?: string | null | undefined;
}

/** Draws large what belongs to the category or to what is searched for, and the rest as it fits. */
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
    // The guest's own house belongs to every answer.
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
