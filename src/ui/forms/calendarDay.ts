import { fromUnixNumber, getAPIDate } from '@/i18n/dates';

/** A day of the calendar, without a time. Months count from 0. */
export interface CalendarDay {
  year: number;
  month: number;
  day: number;
}

/** The day that the app shows for a moment: the parks' day, wherever the phone is. */
export function calendarDayOf(moment: number | Date): CalendarDay {
  // As a date: the number 0 would stand for none.
  const date = typeof moment === 'number' ? fromUnixNumber(moment) : moment;
  const [year = 0, month = 0, day = 0] = getAPIDate(date).split('-').map(Number);
  return { year, month: month - 1, day };
}

const order = ({ year, month, day }: CalendarDay) => (year * 12 + month) * 31 + day;

export const daysInMonth = ({ year, month }: CalendarDay) =>
  new Date(Date.UTC(year, month + 1, 0)).getUTCDate();

/** The nearest day that exists and lies between the two. */
export function clampDay(day: CalendarDay, first: CalendarDay | undefined, last: CalendarDay) {
  const existing = { ...day, day: Math.min(day.day, daysInMonth(day)) };
  if (first && order(existing) < order(first)) return first;
  return order(existing) > order(last) ? last : existing;
}

/**
 * Unix seconds that the app shows as `day`. They keep the time that the phone's clock shows at
 * `moment`, read as UTC, unless the parks then have another day already.
 */
export function secondsOfDay({ year, month, day }: CalendarDay, moment: number) {
  const clock = new Date(moment * 1000);
  const seconds = (...time: number[]) => Date.UTC(year, month, day, ...time) / 1000;
  const picked = seconds(clock.getHours(), clock.getMinutes(), clock.getSeconds());
  return calendarDayOf(picked).day === day ? picked : seconds(12);
}

/** The moment itself, unless its day lies outside the two: then the nearest of them. */
export function clampMoment(moment: number, first: CalendarDay | undefined, last: CalendarDay) {
  const day = calendarDayOf(moment);
  const nearest = clampDay(day, first, last);
  return order(nearest) === order(day) ? moment : secondsOfDay(nearest, moment);
}
