/**
 * Calculations with days, in which a day begins at midnight in the phone's time zone. Unless a
 * comment says otherwise, the functions return unix seconds.
 */
import { addDays as addCalendarDays } from 'date-fns/addDays';
import { addYears as addCalendarYears } from 'date-fns/addYears';
import { differenceInDays } from 'date-fns/differenceInDays';
import { differenceInYears } from 'date-fns/differenceInYears';
import { startOfDay } from 'date-fns/startOfDay';
import { getCurrentUnix } from '@/core/clock';

/** A date, or a time in unix seconds. Milliseconds are not supported. */
type Moment = number | Date;

const MINUTE = 60;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

const toDate = (x: Moment) => (typeof x === 'number' ? new Date(x * 1000) : x);
const toSeconds = (date: Date) => Math.floor(date.getTime() / 1000);

// `n` can be a text, because some callers pass the content of a text field.
export const addMinutes = (x: Moment, n: number | string) =>
  toSeconds(toDate(x)) + Number(n) * MINUTE;
export const addHours = (x: Moment, n: number | string) => toSeconds(toDate(x)) + Number(n) * HOUR;
export const addDays = (x: Moment, n: number | string) =>
  toSeconds(addCalendarDays(toDate(x), Number(n)));
export const addYears = (x: Moment, n: number | string) =>
  toSeconds(addCalendarYears(toDate(x), Number(n)));

/** Returns the start of a day. `x` is a date or a time in milliseconds. */
export const getDateWithoutTime = (x: number | Date) => toSeconds(startOfDay(x));
export const getStartOfDay = (seconds: number) => getDateWithoutTime(seconds * 1000);
export const getStartOfToday = () => getStartOfDay(getCurrentUnix());
export const getStartOfDayBefore = (seconds: number) => getStartOfDay(addDays(seconds, -1));
export const getStartOfDayAfter = (seconds: number) => getStartOfDay(addDays(seconds, 1));

/** Returns the number of full days from b to a. */
export const daysBetween = (a: Moment, b: Moment) => differenceInDays(toDate(a), toDate(b));
export const secondsBetween = (a: Moment, b: Moment) =>
  Math.trunc((toDate(a).getTime() - toDate(b).getTime()) / 1000);
export const minutesBetween = (a: Moment, b: Moment) => Math.trunc(secondsBetween(a, b) / MINUTE);

/**
 * Returns the number of full days until x, plus 1 for today. Reservation forms show this number of
 * days as buttons.
 */
export const daysUntil = (x: Moment) => daysBetween(x, getCurrentUnix()) + 1;
/**
 * Returns the age in full years. It increases when the birthday begins, whatever time of day `x`
 * contains.
 */
export const getAge = (x: Moment) =>
  differenceInYears(toDate(getStartOfDayAfter(getCurrentUnix()) - 1), toDate(x));

export const daysToSeconds = (n: number) => n * DAY;
export const daysToMs = (n: number) => n * DAY * 1000;
