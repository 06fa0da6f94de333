import { getFormattedTime, readableDayByDate } from '@/app/i18n/dates';
import { capitalizedFirstLetter, type Text } from '@/app/i18n/texts';
import type { TableItem } from '../content/Table';
import type { BookingValues } from './form';

/** When it is. */
export const timeRows = (text: Text, { day, timeslot }: BookingValues): TableItem[] => [
  { label: capitalizedFirstLetter(text('app.general.date')), value: readableDayByDate(text, day) },
  {
    label: capitalizedFirstLetter(text('app.general.time')),
    value: getFormattedTime(timeslot),
    showDividerBelow: true,
  },
];

/** Who booked. */
export const contactRows = (
  text: Text,
  { name, email, phone, remarks }: BookingValues,
): TableItem[] => [
  { label: text('app.forms.labels.fullname'), value: name },
  { label: text('app.forms.labels.email'), value: email },
  { label: text('app.forms.labels.phone'), value: phone || '-', showDividerBelow: true },
  { label: text('app.forms.labels.remarks'), value: remarks || '-' },
];
