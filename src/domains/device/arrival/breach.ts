import { getCurrentUnix } from '@/core/clock';
import { TOKEN_KEY } from '@/core/storageKeys';
import { checkinNowImperative } from '@/domains/stay/background';
import { geofenceService, type Transition } from '@/platform/geofence';
import { notifications } from '@/platform/notifications';
import { storage } from '@/platform/storage';
import { geofenceChannel } from './channel';
import { sendTestFeedback } from './feedback';
import {
  type GeofenceRecord,
  getGeofencesFromStorage,
  getGeofenceType,
  KEY_GEOFENCE_TESTING,
  markArrived,
  type RemovalReason,
} from './geofenceRecords';
import { headlessLogEvent } from './log';
import { bookingArrivedBeforeToday, findArrival, isAwaited } from './rules';

/**
 * Stops watching a geofence. The app keeps its record of the geofence, because the record prevents
 * the app from adding another geofence for the same booking.
 */
export async function removeGeofence(id: string, origin: RemovalReason) {
  headlessLogEvent('GeofenceRemove', { type: getGeofenceType(id), origin });
  await geofenceService
    .remove(id)
    .catch(error =>
      headlessLogEvent('GeofenceRemoveError', { error: String(error), type: 'native', origin }),
    );
}

const displayArrivalNotification = ({ notificationTitle, notificationText }: GeofenceRecord) =>
  notifications.post({
    title: notificationTitle,
    body: notificationText,
    channelId: geofenceChannel.id,
  });

async function checkIn({ bookingReference }: GeofenceRecord) {
  const uid = storage.get(TOKEN_KEY);
  if (!uid) return;
  const params = { bookingReference, origin: 'geofence-enter' };
  headlessLogEvent('CheckinBegin', params);
  try {
    const answer = await checkinNowImperative({ uid, bookingReference });
    if (answer?.success) headlessLogEvent('CheckinComplete', params);
    else headlessLogEvent('CheckinError', { ...params, reason: 'server-error' });
  } catch (error) {
    headlessLogEvent('CheckinError', { ...params, reason: String(error) });
  }
}

async function arrive(id: string) {
  const now = getCurrentUnix();
  const record = findArrival(getGeofencesFromStorage(), id, now);
  if (!record) return;
  headlessLogEvent('GeofenceEnter', { type: getGeofenceType(id) });
  if (bookingArrivedBeforeToday(record.arrivalDate, now)) return removeGeofence(id, 'expired');
  await checkIn(record);
  if (!record.arrivalNotificationTriggered) {
    await displayArrivalNotification(record);
    markArrived(record);
  }
  // Another booking at the same park may still need the geofence.
  const isNeeded = getGeofencesFromStorage().some(
    other => other.id === id && isAwaited(other, getCurrentUnix()),
  );
  if (!isNeeded) await removeGeofence(id, 'geofence_enter');
}

/**
 * Resolves when all earlier arrivals have been handled. Arrivals are handled one after the other,
 * because each one reads the records that the previous one has changed.
 */
let arrivals: Promise<void> = Promise.resolve();

/**
 * Handles the event that the phone has entered or left a geofence. The app may have been started in
 * the background, without screens, providers and texts.
 */
export async function processGeofenceBreach(transition: Transition, id: string) {
  if (getGeofenceType(id) === KEY_GEOFENCE_TESTING) {
    const record = getGeofencesFromStorage().find(each => each.id === id);
    if (!record) return;
    await sendTestFeedback().catch(() => {});
    return displayArrivalNotification(record);
  }
  if (transition !== 'onEnter') return;
  const arrival = arrivals.then(() => arrive(id));
  arrivals = arrival.catch(() => {});
  return arrival;
}
