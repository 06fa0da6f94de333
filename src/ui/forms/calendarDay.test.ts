import { calendarDayOf, clampDay } from './calendarDay';

test('converts the time 0 to 1 January 1970', () => {
  expect(calendarDayOf(0)).toEqual({ year: 1970, month: 0, day: 1 });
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
])(
  'the nearest valid day to %j is %j, where month 0 is January',
  ([year = 0, month = 0, day = 0], expected) => {
    const result = clampDay(
      { year, month, day },
      { year: 2020, month: 0, day: 15 },
      { year: 2026, month: 11, day: 23 },
    );
    expect([result.year, result.month, result.day]).toEqual(expected);
  },
);
