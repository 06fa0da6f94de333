import { startOfParkDay } from '@/i18n/dates/parkTime';
import { type GeofenceRecord, getGeofenceType, KEY_GEOFENCE_TESTING } from './geofenceRecords';

/** A day without a date is over. Both in unix seconds. */
export const bookingArrivedBeforeToday = (arrivalDate: number | null | undefined, now: number) =>
  !arrivalDate || arrivalDate < startOfParkDay(now);

/** The guest hasn't arrived for this booking yet. */
export const isAwaited = (record: GeofenceRecord, now: number) =>
  !record.arrivalNotificationTriggered && !bookingArrivedBeforeToday(record.arrivalDate, now);

/**
 * For which booking the phone has entered a region: all at one park share it. The one that begins
 * today; when none is awaited any more the first of all, which then gives its region up.
 */
export function findArrival(records: GeofenceRecord[], id: string, now: number) {
  const here = records.filter(record => record.id === id);
  const awaited = here.filter(record => isAwaited(record, now));
  if (awaited.length === 0) return here[0];
  // Who is here before that day has not arrived for it: a phone tells of a new region at once when it
  // is in it, and guests book next year's stay during this one.
  return awaited.find(({ arrivalDate }) => arrivalDate < startOfParkDay(now, 1));
}

interface Booking {
  bookingReference?: string | null;
  arrivalDate?: number | null;
  status?: string | null;
}

/** By then nobody has to be checked in any more. */
export const hasArrived = ({ status }: Booking) => status === 'ARRIVED' || status === 'DEPARTED';

/** Bookings are moved and called off, and the reception checks guests in too. */
export const followBookings = (records: GeofenceRecord[], bookings: readonly Booking[]) =>
  records.map(record => {
    if (getGeofenceType(record.id) === KEY_GEOFENCE_TESTING) return record;
    const booking = bookings.find(each => each.bookingReference === record.bookingReference);
    return {
      ...record,
      arrivalDate: booking?.arrivalDate ?? 0,
      arrivalNotificationTriggered:
        record.arrivalNotificationTriggered || (booking !== undefined && hasArrived(booking)),
    };
  });
