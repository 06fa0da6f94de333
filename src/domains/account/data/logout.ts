import { useQueryClient } from '@tanstack/react-query';
import { useMetrics } from '@/analytics/metrics';
import { GEOFENCES } from '@/core/storageKeys';
import { showDemoNotice } from '@/data/queryClient';
import {
  Geofence,
  getGeofencesFromStorage,
  IDENTIFIER_NAME_INDEX,
} from '@/domains/device/background';
import { useSaltoUpdater } from '@/domains/key';
import { storage } from '@/platform/storage';
import { withTimeout } from '@/platform/withTimeout';
import { useMetaReservation } from '@/records/MetaReservationProvider';
import { reservationKey } from '@/records/reservationRecord';
import { reservationsKey } from '@/records/reservations';
import { TokenManager } from '@/session/tokenManager';
import { useUser, useUserUpdater } from '@/session/userContext';
import { usePendingAccountVerificationStorage } from './pendingAccountVerification';

const STEP_TIMEOUT_MS = 5000;

/** Runs a step of signing out. If it fails or takes too long, the next steps still run. */
async function attempt(step: () => unknown, onFailure: (error: unknown) => void = console.error) {
  try {
    await withTimeout(STEP_TIMEOUT_MS, Promise.resolve(step()));
  } catch (error) {
    onFailure(error);
  }
}

/**
 * Returns a function that signs the guest out and removes the guest’s data. Settings and remembered
 * credentials stay. Cached responses are removed by the query client’s provider when the user id
 * changes.
 */
export function useLogout() {
  const { demoMode } = useUser();
  const { clearToken } = useUserUpdater();
  const { removePersonalKey, forgetTokens, clearKeyShareData } = useSaltoUpdater();
  const { clearMetaReservations } = useMetaReservation();
  const { remove: removePendingVerification } = usePendingAccountVerificationStorage();
  const queryClient = useQueryClient();
  const { logEvent } = useMetrics();

  async function forgetGeofences() {
    for (const { id } of await getGeofencesFromStorage()) {
      const type = id.split('|')[IDENTIFIER_NAME_INDEX];
      logEvent('GeofenceRemove', { type, origin: 'logout' });
    }
  }

  const reportGeofences = (type: 'native' | 'asyncStorage') => (error: unknown) =>
    logEvent('GeofenceRemoveError', { error: String(error), type, origin: 'logout' });

  async function logout() {
    if (demoMode) return showDemoNotice();
    // Removes the token first, so that a token refresh that is still running can’t sign the guest
    // in again.
    const tokenGone = attempt(() => TokenManager.onLogout());
    await attempt(clearToken);
    await tokenGone;
    await attempt(removePersonalKey);
    await attempt(Geofence.removeAll, reportGeofences('native'));
    await attempt(forgetGeofences, reportGeofences('asyncStorage'));
    storage.remove(GEOFENCES);
    await attempt(removePendingVerification);
    queryClient.removeQueries({ queryKey: [reservationKey] });
    queryClient.removeQueries({ queryKey: [reservationsKey] });
    await attempt(clearMetaReservations);
    clearKeyShareData();
    // Deletes the tokens of all digital keys. If the lock SDK has failed to remove a key, the next
    // start of the app removes that key.
    forgetTokens();
  }
  return { logout };
}
