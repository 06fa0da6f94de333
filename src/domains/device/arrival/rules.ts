import { getDateWithoutTime } from '@/app/i18n/dates/arithmetic';
import type { GeofenceRecord } from './records';

/** A day without a date is over. Both in unix seconds. */
export const bookingArrivedBeforeToday = (arrivalDate: number | null | undefined, now: number) =>
  !arrivalDate || arrivalDate < getDateWithoutTime(now * 1000);

/** The guest hasn't arrived for this booking yet. */
export const isAwaited = (record: GeofenceRecord, now: number) =>
  !record.arrivalNotificationTriggered && !bookingArrivedBeforeToday(record.arrivalDate, now);

/**
 * For which booking the phone has entered a region: all at one park share it. The first that is
 * still awaited; without one the first of all, which then gives its region up.
 */
export function findArrival(records: GeofenceRecord[], id: string, now: number) {
  const here = records.filter(record => record.id === id);
  const awaited = here.find(record => isAwaited(record, now));
  if (!awaited) return here[0];
  // Who comes back from an outing during one stay has not arrived for the next.
  const isStaying = here.some(record => record.arrivalNotificationTriggered);
  return isStaying && awaited.arrivalDate > now ? undefined : awaited;
}
