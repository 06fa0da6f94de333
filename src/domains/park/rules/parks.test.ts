import type { LanguageCode } from '@/i18n/languages';
import { countryMarkers, parkMarkers } from './parkMarkers';
import { groupParksByRegion } from './parkRegions';
import { parkMatchesSearch } from './parkSearch';

const address = { city: 'Veldrode', region: 'North Holland', country: 'NL' } as never;
const munster = { id: 'PKC', name: 'Hof Münster', address };

test('the search finds a park whose name has an accent when the search text has none', () => {
  expect(parkMatchesSearch('bla', { name: 'Blåvand' })).toBe(true);
});

test.each([
  ['', true],
  ['pkc', true],
  ['muenster', true],
  // A text with five or more letters may contain two typos. "mustr" has three, because the search
  // compares it with "muenster".
  ['munster', true],
  ['mustr', false],
  ['holl', true],
  ['hol', true],
  ['xyz', false],
  // A text with two letters must be at the beginning of a word. "nl" finds the park by its country,
  // the Netherlands.
  ['nl', true],
  ['of', false],
])('the search text %j finds the park "Hof Münster": %s', (query, isFound) => {
  expect(parkMatchesSearch(query, munster)).toBe(isFound);
});

const park = (id: string, region: string | null, country: string | null) =>
  ({ id, address: { region, country } }) as Parameters<typeof groupParksByRegion>[0][number];
const messages = { 'app.park.selector.region.northholland': 'Noord-Holland' };
const titles = (language: LanguageCode, parks: ReturnType<typeof park>[]) =>
  groupParksByRegion(parks, language, messages).map(
    ({ title, country, data }) => `${country} ${title}: ${data.map(({ id }) => id)}`,
  );

test('the language determines the order of the countries, and each country the order of its regions', () => {
  const parks = [
    park('A', 'Funen', 'DK'),
    park('B', 'North Holland', 'NL'),
    park('C', 'Drenthe', 'NL'),
    park('D', 'Drenthe', 'NL'),
  ];
  const [drenthe, holland, funen] = ['NL Drenthe: C,D', 'NL Noord-Holland: B', 'DK Funen: A'];
  expect(titles('nl', parks)).toEqual([drenthe, holland, funen]);
  expect(titles('da', parks)).toEqual([funen, drenthe, holland]);
});

test.each<[LanguageCode, string]>([
  ['de', 'DE AT'],
  ['fr', 'BE NL'],
  ['en', 'NL GB'],
])('a guest who speaks %s sees the parks in %s first', (language, first) => {
  const parks = ['GB', 'AT', 'BE', 'NL', 'DE'].map(country => park(country, country, country));
  const countries = groupParksByRegion(parks, language, {}).map(({ country }) => country);
  expect(countries.slice(0, 2).join(' ')).toBe(first);
});

test('unknown regions come last within their country, followed by parks without a region', () => {
  const parks = [
    park('A', null, 'NL'),
    park('B', 'Achterhoek', 'NL'),
    park('C', 'Zeeland', 'NL'),
    // Known regions have a fixed order, in which Noord-Holland comes before Zeeland. This park has
    // no country, so the expected text begins with a space.
    park('D', 'Noord-Holland', null),
    park('E', 'Provence', 'FR'),
  ];
  expect(titles('nl', parks)).toEqual([
    ' Noord-Holland: D',
    'NL Zeeland: C',
    'NL Other: A',
    'NL Achterhoek: B',
  ]);
});

test('the marker of a park has the park’s coordinates, and the marker of a country the average of its parks', () => {
  const parks = [
    ['NL', 52, 5],
    ['DE', 54, 11],
    ['NL', 54, 7],
    ['NL', null, null],
  ].map(
    ([country, latitude, longitude]) => ({ latitude, longitude, address: { country } }) as never,
  );
  const placesOf = (markers: ReturnType<typeof parkMarkers>) =>
    markers.map(({ text, latitude, longitude }) => `${text ?? ''} ${latitude},${longitude}`.trim());
  expect(placesOf(parkMarkers(parks))).toEqual(['52,5', '54,11', '54,7']);
  expect(placesOf(countryMarkers(parks))).toEqual(['3 53,6', '1 54,11']);
});
