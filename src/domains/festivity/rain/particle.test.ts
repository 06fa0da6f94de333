import { fall, swing } from './particle';

test.each([
  ['continues to fall', 100, true, 103],
  ['continues to fall after the duration', 100, false, 103],
  ['starts again above the top', 798, true, -20],
  ['doesn’t start again after the duration', 798, false, null],
])(
  'a particle that has left the screen starts again at the top until the duration is over: %s',
  (_, y, comesBack, next) => {
    expect(fall(y, 3, 800, comesBack)).toBe(next);
  },
);

test('a particle sways to both sides without a jump', () => {
  const period = 1500;
  const sways = Array.from({ length: 600 }, (_, frame) => swing(frame * 16, period));
  const steps = sways.slice(1).map((sway, index) => Math.abs(sway - (sways[index] ?? 0)));
  expect(Math.min(...sways)).toBeLessThan(-0.99);
  expect(Math.max(...sways)).toBeGreaterThan(0.99);
  expect(Math.max(...steps)).toBeLessThan(0.2);
});
