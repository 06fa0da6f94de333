import { chooseDay, type DayRange, getMonth } from './rangeCalendar';

test.each<[string, DayRange, string, DayRange]>([
  ['the first day', {}, '12', { startDay: '12' }],
  ['a later day', { startDay: '12' }, '15', { startDay: '12', untilDay: '15' }],
  ['an earlier day', { startDay: '12' }, '10', { startDay: '10' }],
  ['the same day', { startDay: '12' }, '12', {}],
  ['a day after a whole range', { startDay: '12', untilDay: '15' }, '13', { startDay: '13' }],
])('%s', (_, range, day, chosen) => {
  expect(chooseDay(range, day)).toEqual(chosen);
});

test('a month begins on its weekday, also across the new year', () => {
  const { days } = getMonth('2026-12-23', 1);
  // 1 January 2027 is a Friday.
  expect(days.slice(4, 7)).toEqual([undefined, '2027-01-01', '2027-01-02']);
  expect(days.at(-1)).toBe('2027-01-31');
});
