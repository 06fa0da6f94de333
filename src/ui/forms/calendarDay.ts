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

/**
 * Returns unix seconds that the app shows as `day`. They contain the phone's time of day at
 * `moment`, read as UTC. If that would be another day at the parks, the time is 12:00.
 */
export function secondsOfDay({ year, month, day }: CalendarDay, moment: number) {
  const clock = new Date(moment * 1000);
  const seconds = (...time: number[]) => Date.UTC(year, month, day, ...time) / 1000;
  const picked = seconds(clock.getHours(), clock.getMinutes(), clock.getSeconds());
  return calendarDayOf(picked).day === day ? picked : seconds(12);
}

/** Returns the moment, or the nearest limit if its day is outside the limits. */
export function clampMoment(moment: number, first: CalendarDay | undefined, last: CalendarDay) {
  const day = calendarDayOf(moment);
  const nearest = clampDay(day, first, last);
  return order(nearest) === order(day) ? moment : secondsOfDay(nearest, moment);
}
