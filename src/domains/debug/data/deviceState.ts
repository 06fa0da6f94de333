import { useEffect, useEffectEvent, useState } from 'react';
import { Platform } from 'react-native';
import { GEOFENCES } from '@/core/storageKeys';
import { useAppState } from '@/core/useAppState';
import { usePermissions } from '@/domains/device';
import { Geofence, type GeofenceRecord } from '@/domains/device/background';
import { SaltoKS, useSalto } from '@/domains/key';
import { showAlert } from '@/platform/alert';
import { bluetooth } from '@/platform/bluetooth';
import { notifications } from '@/platform/notifications';
import { pictureStore } from '@/platform/pictureStore';
import { storage } from '@/platform/storage';

const initial = {
  /** Token for push notifications. It can be copied, but isn't shown. */
  fcmToken: '',
  suppressionStatus: false,
  passLibraryStatus: false,
  hasMobileKey: false,
  saltoPublicKey: '',
  locationCoarsePermission: false,
  locationFinePermission: false,
  locationBackgroundPermission: false,
  locationEnabled: false,
  bluetoothState: '',
  numberOfImagesCached: 0,
  registeredGeofences: [] as GeofenceRecord[],
  nativelyRegisteredGeofences: [] as string[],
};
export type DeviceState = typeof initial & { refresh(): void };

type Read = () => Promise<Partial<typeof initial>>;

const orNone =
  <Item>(what: string) =>
  (error: unknown): Item[] => {
    showAlert('', `Failed to get ${what}. ${error}`);
    return [];
  };

const isIOS = Platform.OS === 'ios';
const isAndroid = Platform.OS === 'android';

/**
 * Returns the state of the phone for the debug menu. It is read when the menu opens, and when the
 * app comes back to the foreground.
 */
export function useDeviceState(): DeviceState {
  const [state, setState] = useState(initial);
  const { reference, deviceId } = useSalto();
  const { getAndroidLocationPermissions, isLocationEnabled } = usePermissions();

  const reads: (Read | false)[] = [
    async () => ({ fcmToken: await notifications.getPushToken() }),
    isIOS && (async () => ({ suppressionStatus: await SaltoKS.getSuppressionStatus() })),
    isIOS && (async () => ({ passLibraryStatus: await SaltoKS.getPassLibraryAvailable() })),
    isAndroid &&
      (async () => {
        const answers = await getAndroidLocationPermissions();
        return {
          locationCoarsePermission: answers.coarsePermission === 'granted',
          locationFinePermission: answers.finePermission === 'granted',
          locationBackgroundPermission: answers.backgroundPermission === 'granted',
        };
      }),
    isAndroid && (async () => ({ locationEnabled: await isLocationEnabled() })),
    async () => ({
      hasMobileKey: await SaltoKS.hasMobileKey({ bookingReference: reference }),
      saltoPublicKey: (deviceId && (await SaltoKS.getPublicKey({ deviceId }))) || '',
    }),
    async () => ({ bluetoothState: await bluetooth.getState() }),
    async () => ({ numberOfImagesCached: pictureStore.count() }),
    async () => ({
      registeredGeofences: await Promise.resolve(storage.get(GEOFENCES))
        .then(text => JSON.parse(text ?? '[]') as GeofenceRecord[])
        .catch(orNone<GeofenceRecord>('registered geofences')),
    }),
    async () => ({
      nativelyRegisteredGeofences: await Geofence.getRegisteredGeofences().catch(
        orNone<string>('natively registered geofences'),
      ),
    }),
  ];

  /** Reads the state of the phone again. Values that can’t be read stay unchanged. */
  const refresh = () => {
    for (const read of reads) {
      if (!read) continue;
      read().then(
        values => setState(current => ({ ...current, ...values })),
        () => {},
      );
    }
  };
  const refreshNow = useEffectEvent(refresh);
  useEffect(() => refreshNow(), [reference, deviceId]);
  useAppState({ onForeground: refresh });

  return { ...state, refresh };
}
