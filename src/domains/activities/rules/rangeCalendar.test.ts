import { chooseDay, type DayRange, getMonth } from './rangeCalendar';

test.each<[string, DayRange, string, DayRange]>([
  ['any day starts a range when none is chosen', {}, '12', { startDay: '12' }],
  ['a later day ends the range', { startDay: '12' }, '15', { startDay: '12', untilDay: '15' }],
  ['an earlier day starts a new range', { startDay: '12' }, '10', { startDay: '10' }],
  ['the first day again clears the range', { startDay: '12' }, '12', {}],
  [
    'a day starts a new range when the range is complete',
    { startDay: '12', untilDay: '15' },
    '13',
    { startDay: '13' },
  ],
])(
  'pressing a day in the calendar changes the selected date range: %s',
  (_, range, day, chosen) => {
    expect(chooseDay(range, day)).toEqual(chosen);
  },
);

test('a month begins on the right weekday when it is in the next year', () => {
  const { days } = getMonth('2026-12-23', 1);
  // 1 January 2027 is a Friday.
  expect(days.slice(4, 7)).toEqual([undefined, '2027-01-01', '2027-01-02']);
  expect(days.at(-1)).toBe('2027-01-31');
});
