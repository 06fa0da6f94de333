import { endOfStay } from './reservationRecord';

const DAY = 86_400;
const friday = Date.UTC(2026, 6, 3) / 1000;

test('keeps a booking in the stored cache until the day after its departure', () => {
  const end = endOfStay({ departureDate: friday - DAY }, { departureDate: friday }, null);
  expect(end).toBeGreaterThan(friday + 12 * 3600);
  expect(end).toBeLessThan(friday + 2 * DAY);
});
