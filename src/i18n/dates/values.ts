import { fromParkTime } from './parkTime';

/** A time in unix seconds or milliseconds, a text that JavaScript can parse, or a date. */
export type TimeValue = number | string | Date;
/**
 * A time that can be missing. Undefined, null, an empty text and 0 all mean that there is no time.
 */
export type MaybeTime = TimeValue | null | undefined;

/**
 * Returns whether a unix time is in milliseconds. Times in seconds reach this limit only in the
 * year 2286.
 */
const isMillis = (n: number) => Math.abs(n) > 9_999_999_999;

export const unixToSeconds = (n: number) => (isMillis(n) ? Math.floor(n / 1000) : n);
export const unixToMillis = (n: number) => (isMillis(n) ? n : n * 1000);

/**
 * Returns whether the value is a text without a time zone. Such a text means a time at the parks,
 * but JavaScript would read it in the phone's time zone.
 */
const isParkTime = (x: TimeValue) => typeof x === 'string' && /^[\d-]+T[\d:.]+$/.test(x);

export function toDate(x: TimeValue) {
  if (typeof x === 'number') return new Date(unixToMillis(x));
  return new Date(isParkTime(x) ? fromParkTime(Date.parse(`${x}Z`)) : x);
}

export const toUnixNumber = (x: TimeValue) =>
  typeof x === 'number' ? unixToSeconds(x) : Math.floor(toDate(x).getTime() / 1000);

export const fromUnixNumber = (seconds: number) => new Date(seconds * 1000);
