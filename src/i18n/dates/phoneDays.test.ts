import * as dates from '.';

// The tested functions use the phone's calendar, so the times in these tests have no time zone.
const at = (text: string) => new Date(text).getTime() / 1000;
const setNow = (text: string) => jest.spyOn(Date, 'now').mockReturnValue(at(text) * 1000);

test.each([
  [
    'a day when daylight saving time begins in Europe',
    '2026-03-28T12:00',
    1,
    '2026-03-29T12:00',
    dates.addDays,
  ],
  [
    'a day when daylight saving time begins in New Zealand',
    '2026-09-26T12:00',
    '1',
    '2026-09-27T12:00',
    dates.addDays,
  ],
  ['a year to 29 February', '2028-02-29T12:00', 1, '2029-02-28T12:00', dates.addYears],
  ['minutes across midnight', '2026-12-31T23:50', '15', '2027-01-01T00:05', dates.addMinutes],
  ['negative hours', '2026-12-31T01:00', -2, '2026-12-30T23:00', dates.addHours],
])('adds %s: %s plus %s is %s', (_, start, n, end, add) => {
  expect(add(at(start), n)).toBe(at(end));
  expect(add(new Date(start), n)).toBe(at(end));
});

test('an added hour has 60 minutes, even when the clocks change', () => {
  const beforeChange = at('2026-03-29T00:30:00Z');
  expect(dates.addHours(beforeChange, 1) - beforeChange).toBe(3600);
});

test('returns when a day, the day before and the day after begin in the phone’s time zone', () => {
  setNow('2026-03-29T23:59');
  const noon = at('2026-03-29T12:00');
  expect([
    dates.getStartOfToday(),
    dates.getStartOfDay(noon),
    dates.getDateWithoutTime(noon * 1000),
    dates.getStartOfDayBefore(noon),
    dates.getStartOfDayAfter(noon),
  ]).toEqual(['29', '29', '29', '28', '30'].map(day => at(`2026-03-${day}T00:00`)));
});

test.each([
  // Each row has a time, the number of full days from 15 July 2026, 12:00, until this time, and the
  // result of `daysUntil`.
  ['2026-07-15T15:00', 0, 1],
  ['2026-07-15T09:00', 0, 1],
  ['2026-07-16T00:01', 0, 1],
  ['2026-07-16T12:00', 1, 2],
  ['2026-07-14T23:59', 0, 1],
  ['2026-07-14T11:59', -1, 0],
])(
  'at noon on 15 July, %s is %i full days away, and `daysUntil` returns one more: %i',
  (day, between, until) => {
    setNow('2026-07-15T12:00');
    expect(dates.daysBetween(at(day), new Date(Date.now()))).toBe(between);
    expect(dates.daysUntil(at(day))).toBe(until);
  },
);

test.each([
  ['2026-07-15T00:00+02:00', 0],
  ['2026-07-16T00:00+02:00', 1],
  ['2026-12-15T00:00+01:00', 153],
  ['2026-07-14T23:59+02:00', -1],
])('the number of nights until %s is %i', (day, nights) => {
  for (const time of ['00:30', '18:30']) {
    setNow(`2026-07-15T${time}+02:00`);
    expect(dates.nightsUntil(at(day))).toBe(nights);
  }
});

test.each([
  ['2026-07-14T12:00', 35],
  ['2026-07-15T12:00', 36],
])('on %s, the age of a guest born on 15 July 1990 is %i', (today, age) => {
  setNow(today);
  expect(dates.getAge(at('1990-07-15T00:00'))).toBe(age);
});

test('the age of a guest increases at midnight on the birthday', () => {
  setNow('2026-07-15T00:10');
  // The service returns birth dates as midnight UTC.
  expect(dates.getAge(Date.UTC(1990, 6, 15) / 1000)).toBe(36);
});

test('the minutes or seconds between two times are rounded towards zero', () => {
  expect([dates.minutesBetween(119, 0), dates.minutesBetween(0, 119)]).toEqual([1, -1]);
  expect(dates.secondsBetween(new Date(1999), new Date(0))).toBe(1);
});
