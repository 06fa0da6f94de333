import { renderHook } from '@testing-library/react-native';
import { dayPartOptions, getTime, getTimeSlotOptions, useTimeToDaypart } from '.';
import { atParkTime } from './parkTime';

const day = Date.parse('2026-07-15T10:00:00Z') / 1000;
const slots = ['07:29 app.times.before 7:30', '08:29 7:30 - 8:30', '09:29 8:30 - 9:30'];

test.each([
  ['the departure day', undefined, [...slots, '10:29 9:30 - 10:30']],
  ['a departure day that ends earlier', atParkTime(day, '10:00'), [...slots, '09:59 9:30 - 10:00']],
  [
    'the day before',
    null,
    ['11:59 app.general.morning', '17:59 app.general.afternoon', '23:59 app.general.evening'],
  ],
])(
  'the option %s for the departure time is stored as its last minute, and converted back to its text',
  async (_, leaveTime, expected) => {
    const { result } = await renderHook(() => useTimeToDaypart(leaveTime));
    const isDayPart = leaveTime === null;
    const told = (isDayPart ? dayPartOptions : getTimeSlotOptions(leaveTime)).map(({ value }) =>
      getTime(atParkTime(day, value)),
    );
    expect(told.map(time => `${time} ${result.current(time, isDayPart)}`)).toEqual(expected);
  },
);
