import { startOfParkDay } from '@/i18n/dates/parkTime';
import { type GeofenceRecord, getGeofenceType, KEY_GEOFENCE_TESTING } from './geofenceRecords';

/**
 * Returns whether the arrival day is in the past. A missing date counts as past. Both times are in
 * unix seconds.
 */
export const bookingArrivedBeforeToday = (arrivalDate: number | null | undefined, now: number) =>
  !arrivalDate || arrivalDate < startOfParkDay(now);

/** Returns whether the guest still has to arrive for this booking. */
export const isAwaited = (record: GeofenceRecord, now: number) =>
  !record.arrivalNotificationTriggered && !bookingArrivedBeforeToday(record.arrivalDate, now);

/**
 * Returns the record for which the guest has entered the geofence, because all bookings at a park
 * share one. It is the booking that starts today. If no booking is left, it is the first record,
 * and its geofence is then removed.
 */
export function findArrival(records: GeofenceRecord[], id: string, now: number) {
  const here = records.filter(record => record.id === id);
  const awaited = here.filter(record => isAwaited(record, now));
  if (awaited.length === 0) return here[0];
  // A phone that is already inside a new geofence reports it immediately. This is no arrival for a
  // booking in the future.
  return awaited.find(({ arrivalDate }) => arrivalDate < startOfParkDay(now, 1));
}

interface Booking {
  bookingReference?: string | null;
  arrivalDate?: number | null;
  status?: string | null;
}

/** Returns whether the reception or the app has already checked in the guest. */
export const hasArrived = ({ status }: Booking) => status === 'ARRIVED' || status === 'DEPARTED';

/**
 * Updates the records after bookings were moved or cancelled, or after a check-in at the reception.
 */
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
