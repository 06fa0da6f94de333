import { addDays } from 'date-fns/addDays';
import { now } from '@/core/clock';
import { format } from './format';
import type { MaybeTime } from './values';

const DAY = 'yyyy-MM-dd';

/** Returns whether `x` is `days` days from today, in the parks' time zone. */
const isDayFromNow = (x: MaybeTime, days: number) =>
  !!x && format(x, DAY) === format(addDays(now(), days), DAY);

export const isToday = (x: MaybeTime) => isDayFromNow(x, 0);
export const isTomorrow = (x: MaybeTime) => isDayFromNow(x, 1);
export const isYesterday = (x: MaybeTime) => isDayFromNow(x, -1);

export function isBeforeToday(x: MaybeTime) {
  const day = x ? format(x, DAY) : '';
  return day !== '' && day < format(now(), DAY);
}

export const isBirthdayToday = (x: MaybeTime) =>
  !!x && format(x, 'MM-dd') === format(now(), 'MM-dd');
