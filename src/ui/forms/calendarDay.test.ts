import { getFormattedDate } from '@/i18n/dates';
import { calendarDayOf, clampDay, clampMoment, secondsOfDay } from './calendarDay';

const at = (text: string) => new Date(text).getTime() / 1000;

// The suite runs in several zones, so the phone's clock is set by texts without a zone.
test.each([
  ['2026-12-23T09:30:00', '2001-03-05T09:30:00Z'],
  ['2026-12-23T00:00:00', '2001-03-05T00:00:00Z'],
  ['2026-12-23T22:59:59', '2001-03-05T22:59:59Z'],
  // At 23:10 UTC the parks have the next day.
  ['2026-12-23T23:10:00', '2001-03-05T12:00:00Z'],
])('a day picked while the phone shows %s', (clock, picked) => {
  const seconds = secondsOfDay({ year: 2001, month: 2, day: 5 }, at(clock));
  expect(seconds).toBe(at(picked));
  expect(getFormattedDate(seconds)).toBe('05-03-2001');
});

test('the number 0 is a day like any other', () => {
  expect(calendarDayOf(0)).toEqual({ year: 1970, month: 0, day: 1 });
});

test('summer evenings turn into the next day an hour earlier', () => {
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
])('%j becomes %j', ([year = 0, month = 0, day = 0], expected) => {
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
])('a picker opened at %s offers %s first', (moment, shown) => {
  const limits = [
    { year: 2020, month: 0, day: 15 },
    { year: 2026, month: 11, day: 23 },
  ] as const;
  expect(getFormattedDate(clampMoment(at(moment), ...limits))).toBe(shown);
});
