import { useEffect, useMemo, useRef } from 'react';
import { useMetrics } from '@/analytics/metrics';
import { getCurrentUnix } from '@/core/clock';
import { useAppState } from '@/core/useAppState';
import { format, useText } from '@/i18n/texts';
import { useGetParks } from '@/records/parks';
import { useGetPitch } from '@/records/pitch';
import { useGetReservations } from '@/records/reservations';
import { removeGeofence } from '../arrival/breach';
import { Geofence } from '../arrival/geofence';
import {
  changeGeofences,
  GEOFENCE_RADIUS,
  getGeofencesFromStorage,
  saveGeofence,
} from '../arrival/geofenceRecords';
import { followBookings } from '../arrival/rules';
import { type GeofenceStep, planGeofences } from '../rules/planGeofences';
import { useCurrentPermissions } from './currentPermissions';
import { usePermissions } from './permissions';

/**
 * Adds and removes geofences when the bookings change. A guest gets none while an open task blocks
 * the check-in.
 */
export function useGeofences(blockingTasks: number) {
  const text = useText();
  const { logEvent } = useMetrics();
  const { setLocationUserProperty } = usePermissions();
  const { currentPermission } = useCurrentPermissions();
  const { data: sets, isSuccess, isPlaceholderData } = useGetReservations();
  const pitch = useGetPitch();
  const { data: parks } = useGetParks();
  const { bookingReference: here, status } = pitch.data ?? {};
  const bookings = useMemo(
    () =>
      // Ignores placeholder data. It contains only shared bookings, so the geofences of the guest’s
      // own bookings would be removed.
      isPlaceholderData
        ? undefined
        : sets?.activeBookings.map(each =>
            // Takes the current booking’s status from that booking’s own query, because the list of
            // all bookings isn’t refetched after a check-in.
            each.bookingReference === here ? { ...each, status } : each,
          ),
    [sets, isPlaceholderData, here, status],
  );
  const isEnabled = pitch.data?.featuresEnabled?.checkIn?.geofence === true;
  // True when the app knows whether the current booking has a check-in by geofence. Only a
  // completely loaded booking has a `type`. Without bookings, there is nothing to load.
  const isKnown = isSuccess && (Boolean(pitch.data?.type) || bookings?.length === 0);
  // True if no open task blocks the check-in. Without bookings, the app only removes old geofences,
  // and tasks don’t matter.
  const isPrepared = blockingTasks === 0 || bookings?.length === 0;
  const mayRun = currentPermission === 'always' && isPrepared && isKnown;

  const renew = () => void Geofence.renew().catch(console.log);
  useEffect(renew, []);
  useAppState({ onForeground: renew });

  useEffect(() => {
    if (bookings) changeGeofences(records => followBookings(records, bookings));
  }, [bookings]);

  const running = useRef<Promise<void>>(Promise.resolve());
  useEffect(() => {
    if (!mayRun || !bookings || !parks) return;

    async function take(step: GeofenceStep) {
      if (step.type === 'remove') return removeGeofence(step.id, step.origin);
      const { id, lat, lng, bookingReference, arrivalDate, parkName } = step;
      try {
        await Geofence.add({ id, lat, lng, radius: GEOFENCE_RADIUS });
        saveGeofence({
          id,
          bookingReference,
          arrivalDate,
          notificationTitle: format(
            text('app.reservation.checkinNow.geofenceNotification.title'),
            parkName,
          ),
          notificationText: text('app.reservation.checkinNow.geofenceNotification.text'),
        });
        logEvent('GeofenceAdd', { type: 'camping-checkin' });
      } catch (error) {
        logEvent('GeofenceAddError', { error: String(error) });
      }
    }
    async function run() {
      const records = getGeofencesFromStorage();
      const steps = planGeofences(
        { bookings: bookings ?? [], parks: parks ?? [], records, isEnabled },
        getCurrentUnix(),
      );
      for (const step of steps) await take(step);
      await setLocationUserProperty();
    }
    // Waits for the previous run, because each run reads the records that the previous one has
    // changed.
    running.current = running.current.then(run).catch(console.log);
  }, [mayRun, bookings, parks, isEnabled, text, logEvent, setLocationUserProperty]);
}
