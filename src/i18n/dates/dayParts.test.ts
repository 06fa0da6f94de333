import { getTimeSlotOptions } from '.';

test.each([
  [undefined, '9:30 - 10:30', '10:29'],
  [Date.parse('2026-07-15T08:00:00Z') / 1000, '9:30 - 10:00', '09:59'],
])('the last slot ends when the guest must leave', (leaveTime, label, value) => {
  expect(getTimeSlotOptions(leaveTime).at(-1)).toEqual({ label, value });
});
