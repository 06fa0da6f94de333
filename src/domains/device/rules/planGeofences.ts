import { startOfParkDay } from '@/i18n/dates/parkTime';
import {
  type GeofenceRecord,
  getGeofenceId,
  getGeofenceType,
  type RemovalReason,
} from '../arrival/geofenceRecords';
import { bookingArrivedBeforeToday, hasArrived, isAwaited } from '../arrival/rules';

interface Booking {
  bookingReference?: string | null;
  parkCode?: string | null;
  unitTypeIndicator?: string | null;
  arrivalDate?: number | null;
  departureDate?: number | null;
  status?: string | null;
}

interface Park {
  id?: string | null;
  name?: string | null;
  latitude?: number | null;
  longitude?: number | null;
}

interface Situation {
  /** Current and upcoming bookings. */
  bookings: readonly Booking[];
  records: readonly GeofenceRecord[];
  parks: readonly Park[];
  /**
   * True if the check-in by geofence is enabled for the guest’s current or next booking. The app
   * then uses geofences for all bookings.
   */
  isEnabled: boolean;
}

export type GeofenceStep =
  | { type: 'remove'; id: string; origin: RemovalReason }
  | {
      type: 'add';
      id: string;
      lat: number;
      lng: number;
      bookingReference: string;
      arrivalDate: number;
      parkName: string;
    };

/** Maximum number of geofences on iOS. The system ignores further ones without an error. */
const MOST_REGIONS = 20;

/**
 * Returns which geofences to add and remove for the upcoming arrivals. `now` is in unix seconds.
 */
export function planGeofences({ bookings, records, parks, isEnabled }: Situation, now: number) {
  const bookingOf = (record: GeofenceRecord) =>
    bookings.find(({ bookingReference }) => bookingReference === record.bookingReference);
  const isCamping = ({ id }: GeofenceRecord) => getGeofenceType(id) === 'camping-checkin';
  const today = startOfParkDay(now);

  const reasonToRemove = (record: GeofenceRecord): RemovalReason | undefined => {
    const booking = bookingOf(record);
    if (!booking) return 'booking_not_found';
    if (!isEnabled) return 'feature_toggle_disabled';
    const hasLeft = booking.departureDate && booking.departureDate < today;
    return isCamping(record) && hasLeft ? 'expired' : undefined;
  };
  // Ids of the geofences that have to stay. All bookings at a park share one geofence, so it stays
  // while one of them needs it.
  const needed = new Set(
    records.filter(record => !reasonToRemove(record) && isAwaited(record, now)).map(({ id }) => id),
  );
  const steps: GeofenceStep[] = records.flatMap(record => {
    const origin = reasonToRemove(record);
    return origin && !needed.has(record.id) ? { type: 'remove', id: record.id, origin } : [];
  });
  if (!isEnabled) return steps;

  for (const booking of bookings) {
    const { bookingReference, unitTypeIndicator, arrivalDate, parkCode } = booking;
    const isKnown = records.some(
      record => isCamping(record) && record.bookingReference === bookingReference,
    );
    if (isKnown || unitTypeIndicator === 'BUNGALOW' || hasArrived(booking)) continue;
    if (!bookingReference || !arrivalDate || bookingArrivedBeforeToday(arrivalDate, now)) continue;
    const { latitude: lat, longitude: lng, name } = parks.find(({ id }) => id === parkCode) ?? {};
    if (!lat || !lng) continue;
    const id = getGeofenceId('camping-checkin', lat, lng);
    if (!needed.has(id) && needed.size >= MOST_REGIONS) continue;
    needed.add(id);
    steps.push({
      ...{ type: 'add', id, lat, lng },
      ...{ bookingReference, arrivalDate, parkName: name ?? '' },
    });
  }
  return steps;
}
