import { getNewDestination, hasArrived, type Point } from './firefly';

test('the light reaches its destination without jumping, and is slower at both ends', () => {
  const left = { x: 5, y: 50 };
  const to = { x: 50, y: 20 };
  const speed = { max: 0.55, min: 0.25 };
  let at: Point = left;
  const steps: number[] = [];
  while (!hasArrived(at, to) && steps.length < 1000) {
    const next = getNewDestination(at, to, left, speed);
    steps.push(next.x - at.x);
    at = next;
  }
  expect(hasArrived(at, to)).toBe(true);
  expect(steps[0]).toBe(0.25);
  expect(Math.max(...steps)).toBeCloseTo(0.55);
  expect(steps.at(-1)).toBeCloseTo(0.25);
});
