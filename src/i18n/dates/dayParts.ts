/**
 * Options for the departure time. On the departure day, the guest selects a time slot. A guest who
 * leaves on an earlier day selects a part of that day, such as the morning.
 */
import { useText } from '../texts';
import { getTime } from './display';

/**
 * Returns the time slots for leaving the accommodation. Each `value` is the last minute of its
 * slot.
 */
export const getTimeSlotOptions = (leaveTime?: number | null) => [
  { label: '{before} 7:30', value: '7:29' },
  { label: '7:30 - 8:30', value: '8:29' },
  { label: '8:30 - 9:30', value: '9:29' },
  {
    label: `9:30 - ${leaveTime ? getTime(leaveTime) : '10:30'}`,
    value: leaveTime ? getTime(leaveTime - 60) : '10:29',
  },
];

export const dayPartOptions = [
  { label: 'app.general.morning', value: '11:59' },
  { label: 'app.general.afternoon', value: '17:59' },
  { label: 'app.general.evening', value: '23:59' },
] as const;

const withoutZeros = (time: string) => time.replace(/^0+/, '');

/**
 * Returns a function that converts a stored departure time to a label. The label is a part of the
 * day, such as "morning", or a time slot such as "9:30 - 10:30" if `isDayPart` is false.
 */
export function useTimeToDaypart(leaveTime?: number | null) {
  const text = useText();
  return (value: string, isDayPart = true) => {
    if (isDayPart) {
      const part = dayPartOptions.find(option => option.value === value);
      return part ? text(part.label) : value;
    }
    const slot = getTimeSlotOptions(leaveTime).find(
      option => withoutZeros(option.value) === withoutZeros(value),
    );
    return slot?.label.replace('{before}', () => text('app.times.before')) ?? value;
  };
}
