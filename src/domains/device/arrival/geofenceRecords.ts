import { GEOFENCES } from '@/core/storageKeys';
import { storage } from '@/platform/storage';

/** What the phone still has to know of a region when it wakes the app, which then has no texts. */
export interface GeofenceRecord {
  id: string;
  bookingReference: string;
  /** Metres. */
  radius: number;
  /** Unix seconds; 0 when it is not known, or the booking is gone. */
  arrivalDate: number;
  /** The guest has arrived: the booking gets no further region, and no second notice. */
  arrivalNotificationTriggered: boolean;
  departureNotificationTriggered: boolean;
  notificationTitle: string;
  notificationText: string;
}

/** Why the phone stops watching a region. */
export type RemovalReason =
  | 'feature_toggle_disabled'
  | 'booking_not_found'
  | 'expired'
  /** The guest has arrived. */
  | 'geofence_enter';

/** Metres. */
export const GEOFENCE_RADIUS = 500;

export type GeofenceType = 'camping-checkin' | 'testing';
export const KEY_GEOFENCE_TESTING: GeofenceType = 'testing';

/** The parts of a region's id. */
export const IDENTIFIER_NAME_INDEX = 0;
export const IDENTIFIER_LATITUDE_INDEX = 1;
export const IDENTIFIER_LONGITUDE_INDEX = 2;

export const getGeofenceId = (type: GeofenceType, lat: number, lng: number) =>
  [type, lat, lng].join('|');
export const getGeofenceType = (id: string) => id.split('|')[IDENTIFIER_NAME_INDEX] ?? '';

const isRecord = (entry: unknown): entry is GeofenceRecord =>
  typeof (entry as GeofenceRecord | null)?.id === 'string';

/** Entries of another shape count as none. */
export function getGeofencesFromStorage(): GeofenceRecord[] {
  try {
    const list: unknown = JSON.parse(storage.get(GEOFENCES) ?? '[]');
    return Array.isArray(list) ? list.filter(isRecord) : [];
  } catch {
    return [];
  }
}

/** Every change reads the list anew and writes it at once, so that none undoes another. */
export const changeGeofences = (next: (records: GeofenceRecord[]) => GeofenceRecord[]) =>
  storage.set(GEOFENCES, JSON.stringify(next(getGeofencesFromStorage())));

type NewRecord = Pick<GeofenceRecord, 'id' | 'notificationTitle' | 'notificationText'> &
  Partial<Pick<GeofenceRecord, 'bookingReference' | 'arrivalDate'>>;

export const saveGeofence = ({
  id,
  bookingReference = '',
  arrivalDate = 0,
  notificationTitle,
  notificationText,
}: NewRecord) =>
  changeGeofences(records => [
    ...records,
    {
      id,
      bookingReference,
      radius: GEOFENCE_RADIUS,
      arrivalDate,
      arrivalNotificationTriggered: false,
      departureNotificationTriggered: false,
      notificationTitle,
      notificationText,
    },
  ]);

export const markArrived = ({ id, bookingReference }: GeofenceRecord) =>
  changeGeofences(records => {
    const index = records.findIndex(
      record => record.id === id && record.bookingReference === bookingReference,
    );
    return records.map((record, place) =>
      place === index ? { ...record, arrivalNotificationTriggered: true } : record,
    );
  });
