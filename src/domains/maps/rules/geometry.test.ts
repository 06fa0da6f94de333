import {
  getBoundsAroundCoordinate,
  getMetersPerPixel,
  getParkRegion,
  getPlaceInRegion,
  getZoomLevelFromRadius,
  isCoordinateInRegion,
  isOutOfBounds,
  widen,
} from './geometry';

const region = { latitude: 52, longitude: 5, latitudeDelta: 2, longitudeDelta: 4 };

test('returns the number of metres per point at a zoom level', () => {
  expect(getMetersPerPixel(52, 16)).toBeCloseTo(0.9794, 3);
});

test.each([
  [17.9, 16 + 4 / 9],
  [18, 16],
  [1.5, 20],
])('markers with a distance of %d metres don’t overlap at zoom level %d', (metres, zoom) => {
  expect(getZoomLevelFromRadius(metres, 16)).toBeCloseTo(zoom);
});

test('a guest is out of bounds only outside an area that is twice as wide and high as the region', () => {
  const edge = { latitude: 53, longitude: 7 };
  const around = { latitude: 54, longitude: 9 };
  expect([edge, around].map(place => isCoordinateInRegion(region, place))).toEqual([true, false]);
  expect([edge, around].map(place => isOutOfBounds(region, place))).toEqual([false, false]);
  expect(isOutOfBounds(region, { latitude: 54.1, longitude: 5 })).toBe(true);
});

test('the position on the map uses the Mercator projection', () => {
  const europe = { latitude: 50, longitude: 10, latitudeDelta: 20, longitudeDelta: 20 };
  const { x, y } = getPlaceInRegion(europe, { latitude: 50, longitude: 5 });
  expect([x, y]).toEqual([0.25, expect.closeTo(0.554)]);
});

test('the region contains all places of a park, and has a minimum size when there are fewer than two', () => {
  const centre = { latitude: 52, longitude: 5 };
  const small = { latitudeDelta: 0.05, longitudeDelta: 0.05 };
  const place = { latitude: 52.1, longitude: 5.6 };
  expect(getParkRegion([], centre)).toEqual({ ...centre, ...small });
  expect(getParkRegion([place], centre)).toEqual({ ...place, ...small });
  const corners = [place, { latitude: 52.3, longitude: 5.2 }];
  const whole = { latitude: 52.2, longitude: 5.4, latitudeDelta: 0.2, longitudeDelta: 0.4 };
  for (const [side, degrees] of Object.entries(getParkRegion(corners, centre))) {
    expect(degrees).toBeCloseTo(whole[side as keyof typeof whole]);
  }
});

test('the region at a zoom level has the same aspect ratio as the visible region', () => {
  const { west, south, east, north } = getBoundsAroundCoordinate(region, 14, region);
  expect(east - west).toBeCloseTo(360 / 2 ** 14);
  expect((north - south) / (east - west)).toBeCloseTo(0.5);
  expect(widen({ west: 4, south: 1, east: 5, north: 2 }, 3)).toMatchObject({ west: 3, east: 6 });
});
