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

/** Milliseconds that the phone gets for one step. */
const STEP_TIMEOUT_MS = 5000;

/** A step that fails, or never ends, must not keep the next ones from forgetting the guest. */
async function attempt(step: () => unknown, onFailure: (error: unknown) => void = console.error) {
  try {
    await withTimeout(STEP_TIMEOUT_MS, Promise.resolve(step()));
  } catch (error) {
    onFailure(error);
  }
}

/**
 * Forgets whoever is signed in. Settings and the remembered credentials stay; what was loaded for
 * the guest goes with the user id, by the query client's provider.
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
    // The token first: a renewal that ends now must not bring the guest back. Only its place in the
    // keychain is waited for.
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
    // Of keys that the lock's software would not give up: they sign in there. The next start clears them.
    forgetTokens();
  }
  return { logout };
}
