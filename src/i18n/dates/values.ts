import { fromParkTime } from './parkTime';

/** Unix seconds or milliseconds, a text that the platform's date parser reads, or a date. */
export type TimeValue = number | string | Date;
/** No value, an empty text and the number 0 all mean: there is no such time. */
export type MaybeTime = TimeValue | null | undefined;

/** Seconds reach this number in the year 2286, milliseconds reached it in April 1970. */
const isMillis = (n: number) => Math.abs(n) > 9_999_999_999;

export const unixToSeconds = (n: number) => (isMillis(n) ? Math.floor(n / 1000) : n);
export const unixToMillis = (n: number) => (isMillis(n) ? n : n * 1000);

/** A time that names no zone is the parks'. The platform's parser would take it for the phone's. */
const isParkTime = (x: TimeValue) => typeof x === 'string' && /^[\d-]+T[\d:.]+$/.test(x);

export function toDate(x: TimeValue) {
  if (typeof x === 'number') return new Date(unixToMillis(x));
  return new Date(isParkTime(x) ? fromParkTime(Date.parse(`${x}Z`)) : x);
}

export const toUnixNumber = (x: TimeValue) =>
  typeof x === 'number' ? unixToSeconds(x) : Math.floor(toDate(x).getTime() / 1000);

export const fromUnixNumber = (seconds: number) => new Date(seconds * 1000);
