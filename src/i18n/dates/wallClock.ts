/** Times of day as texts, "HH:mm" or "HH:mm:ss", and the UTC texts that calendar entries take. */
import { fromParkTime } from './parkTime';
import { type TimeValue, toDate } from './values';

type MaybeText = string | null | undefined;

/** Seconds since midnight. Whatever follows a blank does not count. */
function secondsOf(time: string) {
  const [hours = 0, minutes = 0, seconds = 0] = (time.split(' ')[0] ?? '').split(':').map(Number);
  return (hours * 60 + minutes) * 60 + seconds;
}

/** Both ends belong to it. An end before the start leaves no time at all: it never wraps. */
export function timeIsBetween({
  start,
  end,
  checkTime,
}: {
  start: MaybeText;
  end: MaybeText;
  checkTime: string;
}) {
  if (!start || !end) return false;
  const time = secondsOf(checkTime);
  return secondsOf(start) <= time && time <= secondsOf(end);
}

/** Equal times count as after. */
export const timeIsAfter = (a: string, b: string) => secondsOf(a) >= secondsOf(b);

const utcText = (date: Date) => (Number.isNaN(date.getTime()) ? '' : date.toISOString());

/** The day of `date` at the time "HH:mm", both by the phone's clock. */
export function concatenateDateAndTime(date: string | Date, time: string) {
  const result = new Date(date);
  result.setHours(Number.parseInt(time.slice(0, 2), 10), Number.parseInt(time.slice(3, 5), 10));
  return utcText(result);
}

export function addTimeToFormattedDateTime(date: string | Date, hours: number, minutes = 0) {
  const result = new Date(new Date(date).getTime() + (hours * 60 + minutes) * 60_000);
  result.setMilliseconds(0);
  return utcText(result);
}

/** The moment at which the parks' clocks show what `x` shows: a text as written, a date by the phone's clock. */
export function toISOString(x: TimeValue) {
  const isWritten = typeof x === 'string' && !/(Z|[+-]\d\d:?\d\d)$/i.test(x);
  if (isWritten) return utcText(new Date(fromParkTime(Date.parse(x.length > 10 ? `${x}Z` : x))));
  const date = toDate(x);
  const wallClock = date.getTime() - date.getTimezoneOffset() * 60_000;
  return utcText(new Date(fromParkTime(wallClock)));
}
