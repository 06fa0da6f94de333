import type { Text } from '@/i18n/texts';
import type { BookingFormValues } from './form';
import { contactRows, timeRows, timeTabs } from './summaryRows';

const text: Text = id => id.replace('.summaryTitle', '').split('.').at(-1) ?? '';
const values = {
  day: '2026-07-10',
  timeslot: Date.parse('2026-07-10T18:30+02:00') / 1000,
  name: 'Anna de Vries',
  email: 'anna@example.org',
  phone: '0612345678',
  remarks: '',
} as BookingFormValues;

test('the summary of a reservation contains the date, the time and the contact details', () => {
  const rows = [...timeRows(text, values), ...contactRows(text, values)];
  expect(rows.map(({ label, value }) => `${label}: ${value}`)).toEqual([
    'Date: Fr 10 Jul',
    'Time: 18:30',
    'fullname: Anna de Vries',
    'email: anna@example.org',
    'phone: 0612345678',
    'remarks: -',
  ]);
  expect(timeTabs(text).map(({ title, value }) => `${title}: ${value?.(values)}`)).toEqual([
    'date: Fr 10 Jul',
    'time: 18:30',
  ]);
});
