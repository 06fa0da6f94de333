/*
 * Checks the typo-tolerant text match, the minimum query length, the marker modes after filtering
 * and the region that the map moves to. The marker tests share one fixture: an own accommodation
 * without a facility, and three facilities that lie ever further east. `look` runs the filter on
 * this fixture, `modes` reduces the result to the sizes, and the last test passes the filtered
 * markers on to `findPlaceToFit`.
 */
import type { Facility } from '@/records/facilities';
import { findPlaceToFit } from './fit';
import type { MapMarker } from './marker';
import { applyFiltersToMarkers, isSearch, matchSearch } from './search';

// One typo is allowed per four characters, rounded down. "pol" has three characters, so it gets
// none and fails, while "poel" gets one and reaches "pool". "restorant" has nine, gets two, and
// needs both for "restaurant".
test.each([
  ['pool', 'Swimming pool', true],
  ['pol', 'Swimming pool', false],
  ['poel', 'Swimming pool', true],
  ['swimmingpool', 'swimming pool', true],
  ['restorant', 'Restaurant De Hoeve', true],
  ['sauna', 'Swimming pool', false],
])('the query "%s" finds "%s": %p', (query, text, isFound) => {
  expect(matchSearch(query, text)).toBe(isFound);
});

test('the search needs three characters, or one digit', () => {
  expect(['', 'po', 'poo', '7', '12'].map(isSearch)).toEqual([false, false, true, true, true]);
});

/**
 * Without a keyword, the list is `[undefined]`, so the fixture also covers the filter's check for
 * empty texts.
 */
const facility = (id: string, name: string, filter: string, keyword?: string) =>
  ({ id, name, mapMetaData: { filters: [filter], keywords: [keyword] } }) as unknown as Facility;
const facilities = [
  facility('F1', 'Reception', 'BASEMAP'),
  facility('F2', 'Playground', 'KIDS', 'slide'),
  facility('F3', 'Nooduitgang Oost', 'BASEMAP'),
];
/**
 * `includedInCategory` starts as false, so a true value on a facility's marker after filtering
 * shows that it matched.
 */
const place = { latitude: 52, markerMode: 'scale', includedInCategory: false } as const;
const markers: MapMarker[] = [
  {
    ...place,
    id: 'own',
    longitude: 5.1,
    title: 'House 12',
    markerMode: 'large',
    includedInCategory: true,
  },
  ...facilities.map(({ id, name }, index) => ({
    ...place,
    id: id ?? '',
    facilityId: id ?? '',
    longitude: 5.2 + index / 10,
    title: name ?? '',
  })),
];
/**
 * The unit code "12" makes the search "12" the guest's own number. "KIDS" is the one category with
 * a text, so the query "childen" finds the playground through "Children".
 */
const look = (category: string, searchString: string) =>
  applyFiltersToMarkers({
    category,
    searchString,
    markers,
    facilities,
    categories: [{ id: 'KIDS', icon: null, text: 'Children' }] as never,
    bookingUnitCode: '12',
  });
const modes = (category: string, searchString = '') =>
  look(category, searchString).map(({ markerMode }) => markerMode);

test('enlarges the markers that match the category or the search', () => {
  expect(modes('BASEMAP')).toEqual(['large', 'large', 'scale', 'large']);
  expect(modes('KIDS')).toEqual(['large', 'scale', 'large', 'scale']);
  expect(modes('BASEMAP', 'slide')).toEqual(['large', 'small', 'large', 'small']);
  expect(modes('BASEMAP', 'childen')).toEqual(['large', 'small', 'large', 'small']);
  // Searching for the guest's own accommodation number makes all facilities small.
  expect(modes('BASEMAP', '12')).toEqual(['large', 'small', 'small', 'small']);
});

test('the map moves to the accommodation with the typed number, or to all results except emergency exits', () => {
  const units = [{ text: '7', latitude: 52, longitude: 5.5 }];
  // With an empty search, the reception at 5.2 is the eastern limit. The playground at 5.3 doesn't
  // match BASEMAP, and "Nooduitgang Oost" at 5.4 matches but is left out.
  const turnFor = (searchString: string) =>
    findPlaceToFit({ markers: look('BASEMAP', searchString), units, searchString, scaleFrom: 16 });
  expect(turnFor('7')?.east).toBeCloseTo(5.5003);
  expect(turnFor('')).toMatchObject({ west: 5.1, east: 5.2 });
  expect(findPlaceToFit({ markers: [], units, searchString: '', scaleFrom: 16 })).toBeNull();
});
