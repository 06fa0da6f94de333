import { UTCDateMini } from '@date-fns/utc/date/mini';
import { format as formatDate } from 'date-fns/format';
import { dateLocale } from './locale';
import { parkOffset } from './parkTime';
import { type TimeValue, toDate } from './values';

/**
 * Formats an instant in UTC. The result is empty for an invalid date, because date-fns would throw
 * an error.
 */
export const formatUtc = (instant: number, pattern: string) =>
  Number.isNaN(instant)
    ? ''
    : formatDate(new UTCDateMini(instant), pattern, { locale: dateLocale() });

/** Formats an instant in the parks' time zone. */
export function format(x: TimeValue, pattern: string) {
  const instant = toDate(x).getTime();
  return formatUtc(instant + parkOffset(instant), pattern);
}
