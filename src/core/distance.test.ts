import { metresBetween } from './distance';

const heidehof = { latitude: 52.1, longitude: 5.6 };

test.each([
  ['itself', 52.1, 5.6, 0],
  ['the north', 52.2, 5.6, 11_119],
  ['the east', 52.1, 5.7, 6831],
])('how far it is to %s', (_, latitude, longitude, metres) => {
  expect(Math.round(metresBetween(heidehof, { latitude, longitude }))).toBe(metres);
});
