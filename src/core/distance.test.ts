import { metresBetween } from './distance';

const heidehof = { latitude: 52.1, longitude: 5.6 };

test.each([
  ['the same point', 52.1, 5.6, 0],
  ['a point in the north', 52.2, 5.6, 11_119],
  ['a point in the east', 52.1, 5.7, 6831],
])('metresBetween returns the distance from a place to %s', (_, latitude, longitude, metres) => {
  expect(Math.round(metresBetween(heidehof, { latitude, longitude }))).toBe(metres);
});
