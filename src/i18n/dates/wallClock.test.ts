import * as dates from '.';

test.each([
  ['08:00', '17:30', '08:00', true],
  ['08:00', '17:30', '17:30:00', true],
  ['08:00', '17:30', '17:30:01', false],
  ['08:00', '17:30', '07:59:59', false],
  ['08:00 uur', '17:30 uur', '12:00', true],
  ['22:00', '02:00', '23:00', false],
  ['22:00', '02:00', '01:00', false],
  [null, '17:30', '12:00', false],
  ['08:00', '', '12:00', false],
])('between %s and %s, the time %s is included: %s', (start, end, checkTime, expected) => {
  expect(dates.timeIsBetween({ start, end, checkTime })).toBe(expected);
});

test.each([
  ['10:30', '10:30', true],
  ['10:29', '10:30', false],
  ['9:45', '10:30', false],
  ['11:00', '10:30', true],
])('%s is after %s or equal: %s', (a, b, expected) => {
  expect(dates.timeIsAfter(a, b)).toBe(expected);
});

test('the start of a calendar event is calculated in the phone’s time zone', () => {
  const start = dates.concatenateDateAndTime(new Date('2026-07-15T08:20:30'), '10:05');
  expect(start).toBe(new Date('2026-07-15T10:05:30').toISOString());
  expect(dates.addTimeToFormattedDateTime('2026-07-15T08:05:30.250Z', -1, 15)).toBe(
    '2026-07-15T07:20:30.000Z',
  );
  expect(dates.concatenateDateAndTime('soon', '10:05')).toBe('');
});

test.each([
  ['2026-07-15', '2026-07-14T22:00:00.000Z'],
  ['2026-01-15T00:00', '2026-01-14T23:00:00.000Z'],
  // Daylight saving time skips this hour, so the clocks show 03:30.
  ['2026-03-29T02:30:00', '2026-03-29T01:30:00.000Z'],
  ['2026-10-25T03:00', '2026-10-25T02:00:00.000Z'],
])('the time %s at the parks is %s in UTC', (written, expected) => {
  expect(dates.toISOString(written)).toBe(expected);
});

test('reads a date in the phone’s time zone', () => {
  expect(dates.toISOString(new Date(2026, 6, 15))).toBe('2026-07-14T22:00:00.000Z');
});
