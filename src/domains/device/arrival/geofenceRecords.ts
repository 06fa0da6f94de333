import { GEOFENCES } from '@/core/storageKeys';
import { storage } from '@/platform/storage';

/**
 * Record of a geofence and its booking. It contains the notification’s texts, because the message
 * catalogue isn’t available when the phone starts the app in the background.
 */
export interface GeofenceRecord {
  id: string;
  bookingReference: string;
  /** Radius, in metres. */
  radius: number;
  /**
   * Arrival day of the booking, in unix seconds. It is 0 if the date is unknown or the booking no
   * longer exists.
   */
  arrivalDate: number;
  /**
   * True after the guest has arrived. The booking then gets no other geofence and no second
   * notification.
   */
  arrivalNotificationTriggered: boolean;
  departureNotificationTriggered: boolean;
  notificationTitle: string;
  notificationText: string;
}

/** Reason for removing a geofence, which is logged in analytics. */
export type RemovalReason =
  | 'feature_toggle_disabled'
  | 'booking_not_found'
  | 'expired'
  /** The guest has arrived. */
  | 'geofence_enter';

/** Radius of a geofence, in metres. */
export const GEOFENCE_RADIUS = 500;

export type GeofenceType = 'camping-checkin' | 'testing';
export const KEY_GEOFENCE_TESTING: GeofenceType = 'testing';

/** Indexes of the parts of a geofence’s id, such as "camping-checkin|52.1|5.6". */
export const IDENTIFIER_NAME_INDEX = 0;
export const IDENTIFIER_LATITUDE_INDEX = 1;
export const IDENTIFIER_LONGITUDE_INDEX = 2;

export const getGeofenceId = (type: GeofenceType, lat: number, lng: number) =>
  [type, lat, lng].join('|');
export const getGeofenceType = (id: string) => id.split('|')[IDENTIFIER_NAME_INDEX] ?? '';

const isRecord = (entry: unknown): entry is GeofenceRecord =>
  typeof (entry as GeofenceRecord | null)?.id === 'string';

/** Returns the stored records of geofences, without damaged records. */
export function getGeofencesFromStorage(): GeofenceRecord[] {
  try {
    const list: unknown = JSON.parse(storage.get(GEOFENCES) ?? '[]');
    return Array.isArray(list) ? list.filter(isRecord) : [];
  } catch {
    return [];
  }
}

/**
 * Reads the records, changes them and saves them immediately, so that changes don't overwrite each
 * other.
 */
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
