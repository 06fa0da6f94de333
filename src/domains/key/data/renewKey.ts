import { useMetrics } from '@/analytics/metrics';
import { activateDevice } from './activation';
import { useSalto, useSaltoUpdater } from './SaltoContextProvider';
import { SaltoKS } from './saltoKS';

/** Fetches the active key anew. False when the one that is there has to do. */
export function useRenewKey() {
  const { reference, deviceId, generatedId, saltoUserToken } = useSalto();
  const { setActivated, setActivating, updateKey } = useSaltoUpdater();
  const { logEvent } = useMetrics();

  return async (): Promise<boolean> => {
    try {
      await SaltoKS.clearMobileKey({ bookingReference: reference });
    } catch {
      return false;
    }
    setActivated(false);
    setActivating(true);
    const request = { userToken: saltoUserToken, deviceId, generatedId, logEvent, reference };
    const key = await activateDevice(request).catch(() => undefined);
    if (!key) setActivating(false);
    else if (reference) {
      const { userToken, ...ids } = key;
      updateKey(reference, { ...ids, saltoUserToken: userToken });
    }
    return true;
  };
}
