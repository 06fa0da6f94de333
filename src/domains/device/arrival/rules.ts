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
 * Returns the record of geofence `id` for today’s arrival, or undefined if the guest arrives on a
 * later day. If no arrival is expected, returns the first record, so that the caller can remove the
 * geofence.
 */
export function findArrival(records: GeofenceRecord[], id: string, now: number) {
  const here = records.filter(record => record.id === id);
  const awaited = here.filter(record => isAwaited(record, now));
  if (awaited.length === 0) return here[0];
  // Ignores bookings that start on a later day. Their geofence can already report an entry, because
  // the phone may be inside when the geofence is added.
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
 * Updates the records of the geofences after bookings were moved or cancelled, or after a check-in
 * at the reception.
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
