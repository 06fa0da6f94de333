import { UTCDateMini } from '@date-fns/utc/date/mini';
import { format as formatDate } from 'date-fns/format';
import { dateLocale } from './locale';
import { parkOffset } from './parkTime';
import { type TimeValue, toDate } from './values';

/** What a clock in UTC shows at `instant`. Nothing for an unreadable date, which the library throws at. */
export const formatUtc = (instant: number, pattern: string) =>
  Number.isNaN(instant)
    ? ''
    : formatDate(new UTCDateMini(instant), pattern, { locale: dateLocale() });

/** What the parks' clocks and calendars show at that time, wherever the phone is. */
export function format(x: TimeValue, pattern: string) {
  const instant = toDate(x).getTime();
  return formatUtc(instant + parkOffset(instant), pattern);
}
