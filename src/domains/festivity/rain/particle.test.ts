import { fall, swing } from './particle';

test.each([
  ['falls on', 100, true, 103],
  ['falls on once the time is over', 100, false, 103],
  ['comes back above the top', 798, true, -20],
  ['leaves for good once the time is over', 798, false, null],
])('a particle %s', (_, y, comesBack, next) => {
  expect(fall(y, 3, 800, comesBack)).toBe(next);
});

test('it sways to both sides without a jump, also where the breath turns', () => {
  const period = 1500;
  const sways = Array.from({ length: 600 }, (_, frame) => swing(frame * 16, period));
  const steps = sways.slice(1).map((sway, index) => Math.abs(sway - (sways[index] ?? 0)));
  expect(Math.min(...sways)).toBeLessThan(-0.99);
  expect(Math.max(...sways)).toBeGreaterThan(0.99);
  expect(Math.max(...steps)).toBeLessThan(0.2);
});
