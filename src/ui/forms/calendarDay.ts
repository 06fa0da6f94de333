import { fromUnixNumber, getAPIDate } from '@/i18n/dates';

/** Calendar day without a time. The first month is 0. */
export interface CalendarDay {
  year: number;
  month: number;
  day: number;
}

/** Returns the day of a moment in the parks' time zone, because the app shows all dates in it. */
export function calendarDayOf(moment: number | Date): CalendarDay {
  // `getAPIDate` returns an empty text for the number 0, so the number becomes a date first.
  const date = typeof moment === 'number' ? fromUnixNumber(moment) : moment;
  const [year = 0, month = 0, day = 0] = getAPIDate(date).split('-').map(Number);
  return { year, month: month - 1, day };
}

const order = ({ year, month, day }: CalendarDay) => (year * 12 + month) * 31 + day;

export const daysInMonth = ({ year, month }: CalendarDay) =>
  new Date(Date.UTC(year, month + 1, 0)).getUTCDate();

/** Returns the nearest valid day between the two limits. */
export function clampDay(day: CalendarDay, first: CalendarDay | undefined, last: CalendarDay) {
  const existing = { ...day, day: Math.min(day.day, daysInMonth(day)) };
  if (first && order(existing) < order(first)) return first;
  return order(existing) > order(last) ? last : existing;
}

/** Returns midnight UTC of the day, in unix seconds, because the services accept no time of day. */
export const secondsOfDay = ({ year, month, day }: CalendarDay) =>
  Date.UTC(year, month, day) / 1000;
