import { bearing, generateLocation } from './compass';

const heidehof = [52.1, 5.6] as const;

test.each([
  ['itself', 52.1, 5.6, 0],
  ['the north', 52.2, 5.6, 0],
  ['the east', 52.1, 5.7, 90],
  ['the south', 52, 5.6, 180],
  ['the west', 52.1, 5.5, 270],
])('the direction to %s is correct', (_, latitude, longitude, degrees) => {
  expect(bearing(...heidehof, latitude, longitude)).toBeCloseTo(degrees, 0);
});

test('random coordinates have a distance between the limits', () => {
  for (let count = 0; count < 50; count++) {
    const { distance } = generateLocation(...heidehof, 20, 10);
    expect(distance).toBeGreaterThanOrEqual(10);
    expect(distance).toBeLessThanOrEqual(21);
  }
  expect(() => generateLocation(...heidehof, 5, 10)).toThrow(
    'min(10) cannot be greater than max(5)',
  );
});
