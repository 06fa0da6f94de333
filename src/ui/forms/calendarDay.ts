import { fromUnixNumber, getAPIDate } from '@/i18n/dates';

/** Calendar day without a time. January is month 0. */
export interface CalendarDay {
  year: number;
  month: number;
  day: number;
}

/**
 * Returns the calendar day of a moment in the parks' time zone. The app shows all dates in this
 * time zone.
 */
export function calendarDayOf(moment: number | Date): CalendarDay {
  // `getAPIDate` would treat the number 0 as a missing date, but here it means 1 January 1970.
  // Converting it to a `Date` avoids this.
  const date = typeof moment === 'number' ? fromUnixNumber(moment) : moment;
  const [year = 0, month = 0, day = 0] = getAPIDate(date).split('-').map(Number);
  return { year, month: month - 1, day };
}

const order = ({ year, month, day }: CalendarDay) => (year * 12 + month) * 31 + day;

export const daysInMonth = ({ year, month }: CalendarDay) =>
  new Date(Date.UTC(year, month + 1, 0)).getUTCDate();

/** Returns the nearest valid day between `first` and `last`. */
export function clampDay(day: CalendarDay, first: CalendarDay | undefined, last: CalendarDay) {
  const existing = { ...day, day: Math.min(day.day, daysInMonth(day)) };
  if (first && order(existing) < order(first)) return first;
  return order(existing) > order(last) ? last : existing;
}

/**
 * Returns midnight UTC of the day, in unix seconds. The backend services expect dates in this form.
 */
export const secondsOfDay = ({ year, month, day }: CalendarDay) =>
  Date.UTC(year, month, day) / 1000;
