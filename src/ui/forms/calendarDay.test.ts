import { getFormattedDate } from '@/i18n/dates';
import { calendarDayOf, clampDay, clampMoment, secondsOfDay } from './calendarDay';

const at = (text: string) => new Date(text).getTime() / 1000;

// Texts without a time zone set the phone's local time, because the tests run in several time
// zones.
test.each([
  ['2026-12-23T09:30:00', '2001-03-05T09:30:00Z'],
  ['2026-12-23T00:00:00', '2001-03-05T00:00:00Z'],
  ['2026-12-23T22:59:59', '2001-03-05T22:59:59Z'],
  // At 23:10 UTC, it is already the next day at the parks.
  ['2026-12-23T23:10:00', '2001-03-05T12:00:00Z'],
])('a selected day stays the same when the phone’s time is %s', (clock, picked) => {
  const seconds = secondsOfDay({ year: 2001, month: 2, day: 5 }, at(clock));
  expect(seconds).toBe(at(picked));
  expect(getFormattedDate(seconds)).toBe('05-03-2001');
});

test('the number 0 is a valid date', () => {
  expect(calendarDayOf(0)).toEqual({ year: 1970, month: 0, day: 1 });
});

test('a selected summer day stays the same when the phone’s time is 22:30', () => {
  const seconds = secondsOfDay({ year: 2001, month: 6, day: 5 }, at('2026-12-23T22:30:00'));
  expect(getFormattedDate(seconds)).toBe('05-07-2001');
});

test.each([
  [
    [2024, 1, 31],
    [2024, 1, 29],
  ],
  [
    [2023, 1, 29],
    [2023, 1, 28],
  ],
  [
    [2026, 11, 31],
    [2026, 11, 23],
  ],
  [
    [2019, 11, 31],
    [2020, 0, 15],
  ],
  [
    [2020, 0, 15],
    [2020, 0, 15],
  ],
])('clampDay(%j) returns %j', ([year = 0, month = 0, day = 0], expected) => {
  const result = clampDay(
    { year, month, day },
    { year: 2020, month: 0, day: 15 },
    { year: 2026, month: 11, day: 23 },
  );
  expect([result.year, result.month, result.day]).toEqual(expected);
});

test.each([
  ['2021-05-05T12:00:00Z', '05-05-2021'],
  ['2019-05-05T12:00:00Z', '15-01-2020'],
  ['2027-05-05T12:00:00Z', '23-12-2026'],
])('a date picker with the value %s first shows %s', (moment, shown) => {
  const limits = [
    { year: 2020, month: 0, day: 15 },
    { year: 2026, month: 11, day: 23 },
  ] as const;
  expect(getFormattedDate(clampMoment(at(moment), ...limits))).toBe(shown);
});
