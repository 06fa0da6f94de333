import { isOpenAt, markersWithCard } from './cards';
import { type MapMarker, sizesOf } from './marker';
import { findTarget } from './tap';

const marker = (id: string, longitude: number, markerMode: MapMarker['markerMode']): MapMarker => ({
  id,
  latitude: 52,
  longitude,
  markerMode,
  title: id,
});
/**
 * "grill" and "bar" are only 8 m apart, so they overlap until the map is zoomed in. The other
 * markers have no neighbours.
 */
const markers = [
  marker('grill', 5, 'scale'),
  marker('bar', 5.00012, 'scale'),
  marker('pool', 5.004, 'scale'),
  marker('desk', 5.006, 'large'),
  marker('bin', 5.007, 'small'),
];
const region = { latitude: 52, longitude: 5.003, latitudeDelta: 0.02, longitudeDelta: 0.02 };
const at = (zoom: number) => ({ region, zoom });

test.each([
  [15, [12, 12, 12, 40, 12]],
  [16, [12, 12, 12, 40, 12]],
  [16.1, [12, 12, 40, 40, 12]],
  [19.1, [40, 40, 40, 40, 12]],
])('at zoom level %d the markers have the diameters %j', (zoom, sizes) => {
  expect(Object.values(sizesOf(markers, at(zoom), { scaleAbove: 16 }))).toEqual(sizes);
});

test('the markers of countries are hidden at a higher zoom level', () => {
  const window = { scaleAbove: 0, visibleBelow: 4.5 };
  expect(sizesOf([marker('nl', 5, 'scale')], at(4.4), window)).toEqual({ nl: 40 });
  expect(sizesOf([marker('nl', 5, 'scale')], at(4.5), window)).toEqual({ nl: 0 });
});

test('a tap selects a marker, or zooms in when the marker is too small or too close to another one', () => {
  const tap = (longitude: number, zoom: number) =>
    findTarget(markers, { latitude: 52, longitude }, at(zoom), 16);
  expect(tap(5.006, 14)).toMatchObject({ marker: { id: 'desk' } });
  expect(tap(5.004, 16)).toMatchObject({ marker: { id: 'pool' } });
  expect(tap(5.02, 16)).toEqual({ marker: undefined });
  const width = (target: ReturnType<typeof tap>) =>
    'bounds' in target && target.bounds.east - target.bounds.west;
  // At this zoom level the marker is still a dot, so the tap zooms in.
  expect(width(tap(5.004, 15))).toBeCloseTo(360 / 2 ** 17);
  // For a marker without neighbours, the map zooms to level 17. For two markers that are 8 m apart,
  // the map zooms in 20/9 levels further, so that the markers don't overlap.
  expect(width(tap(5.007, 16))).toBeCloseTo(360 / 2 ** 17);
  expect(width(tap(5, 16))).toBeCloseTo(360 / 2 ** (17 + (5 * 4) / 9));
});

test('the guest can swipe through the cards of search results and large markers, and of all markers at a high zoom level', () => {
  const asked = markers.map(each => ({ ...each, includedInCategory: each.id === 'desk' }));
  const cards = (zoom: number) => markersWithCard(asked, at(zoom), 16).map(({ id }) => id);
  expect(cards(16)).toEqual(['desk']);
  expect(cards(17)).toEqual(['pool', 'desk']);
  expect(cards(19.5)).toEqual(['grill', 'bar', 'pool', 'desk', 'bin']);
});

test.each([
  ['00:30', false, true],
  ['01:00', false, false],
  ['17:00', false, false],
  ['23:30', true, true],
])(
  'a bar that is open from 17:00 to 01:00 is open at %s on its first day: %p, on the next day: %p',
  (now, first, next) => {
    const evening = [{ start: '17:00', end: '01:00' }];
    expect(isOpenAt(now, evening, [])).toBe(first);
    expect(isOpenAt(now, evening, evening)).toBe(next);
  },
);

test('a pool is closed before and after its opening hours, even if it was open yesterday', () => {
  const day = [{ start: '09:00', end: '21:00' }];
  const isOpen = (now: string) => isOpenAt(now, day, day);
  expect(['08:00', '12:00', '21:30'].map(isOpen)).toEqual([false, true, false]);
});

test.each([
  ['ClosedAllDay', false, false],
  ['OpenAllDay', true, true],
  ['FromTo', true, false],
])(
  'a facility with the hint %s and times from 09:00 to 21:00 is open at 12:00: %p, at 22:00: %p',
  (displayHint, noon, evening) => {
    const day = [{ start: '09:00', end: '21:00', displayHint }];
    expect(['12:00', '22:00'].map(now => isOpenAt(now, day, day))).toEqual([noon, evening]);
  },
);
