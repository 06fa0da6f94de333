import { bearing, generateLocation } from './compass';

const heidehof = [52.1, 5.6] as const;

test.each([
  ['the same coordinates', 52.1, 5.6, 0],
  ['coordinates in the north', 52.2, 5.6, 0],
  ['coordinates in the east', 52.1, 5.7, 90],
  ['coordinates in the south', 52, 5.6, 180],
  ['coordinates in the west', 52.1, 5.5, 270],
])(
  'seen from the park Heidehof, %s (%d, %d) are at %i degrees',
  (_, latitude, longitude, degrees) => {
    expect(bearing(...heidehof, latitude, longitude)).toBeCloseTo(degrees, 0);
  },
);

test('the distance of random coordinates from their centre is within the given limits', () => {
  for (let count = 0; count < 50; count++) {
    const { distance } = generateLocation(...heidehof, 20, 10);
    expect(distance).toBeGreaterThanOrEqual(10);
    expect(distance).toBeLessThanOrEqual(21);
  }
  expect(() => generateLocation(...heidehof, 5, 10)).toThrow(
    'min(10) cannot be greater than max(5)',
  );
});
