import { createParticle, type ParticleConfig } from './particle';

const exactly = (value: number) => ({ min: value, max: value });
const config: ParticleConfig = {
  amountOfParticles: 1,
  origin: { x: 200, y: 400 },
  size: exactly(5),
  angle: { value: 90, deviationPercentage: 0 },
  flyTravel: exactly(100),
  fallTravel: exactly(30),
  flyDuration: { value: 500, deviationPercentage: 0 },
  fallDuration: exactly(2000),
  fadeDuration: exactly(1500),
  colors: ['red'],
  delay: exactly(0),
  useHaptics: false,
};

test.each([
  [90, { x: 200, y: 300 }],
  [0, { x: 300, y: 400 }],
  [180, { x: 100, y: 400 }],
])(
  'a particle that starts at an angle of %i degrees flies to %o and then falls down',
  (value, end) => {
    const { peak, ground } = createParticle({
      ...config,
      angle: { value, deviationPercentage: 0 },
    });
    expect([Math.round(peak.x), Math.round(peak.y)]).toEqual([end.x, end.y]);
    expect(Math.round(ground)).toBe(end.y + 30);
  },
);

test('particles start at random points near the origin, within the given deviation', () => {
  const origin = { x: 200, y: 400, xDeviation: 1 };
  const starts = Array.from({ length: 200 }, () => createParticle({ ...config, origin }).start.x);
  expect(Math.min(...starts)).toBeGreaterThanOrEqual(198);
  expect(Math.max(...starts)).toBeLessThanOrEqual(202);
  expect(new Set(starts).size).toBeGreaterThan(100);
});
