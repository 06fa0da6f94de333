import { endOfStay } from './reservationRecord';

const DAY = 86_400;
const friday = Date.UTC(2026, 6, 3) / 1000;

test('without a connection a key opens the door on the whole last day, and not for good', () => {
  const end = endOfStay({ departureDate: friday - DAY }, { departureDate: friday }, null);
  expect(end).toBeGreaterThan(friday + 12 * 3600);
  expect(end).toBeLessThan(friday + 2 * DAY);
});
