import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useMetrics } from '@/analytics/metrics';
import { getCurrentUnix } from '@/core/clock';
import { usePermissions } from '@/domains/device';
import { type ChecklistItem, useChecklist } from '@/domains/stay';
import { useText } from '@/i18n/texts';
import { isAndroid } from '@/platform/build';
import { deviceInfo } from '@/platform/deviceInfo';
import type { ReservationRecord } from '@/records/reservationRecord';
import { hasBlockingTask } from '@/records/rules/arrivalTasks';
import type { ListItem } from '@/ui/lists/ListItem';

/** Time between two checks of the phone's settings, in milliseconds. */
const INTERVAL = 5000;

/**
 * True on Android versions before 12 (API level 31), on which Bluetooth needs the location
 * permission.
 */
const needsLocation = isAndroid && (deviceInfo.apiLevel ?? 0) < 31;

const nothingMissing = {
  bluetoothPermission: false,
  bluetooth: false,
  locationPermission: false,
  location: false,
};

export const findOpen = (checklist: ChecklistItem[]) =>
  checklist.filter(({ status, blocking }) => status === 'incomplete' && blocking);

/**
 * Returns what the guest has to do before the key opens a door: open tasks, missing permissions and
 * disabled settings. The phone's permissions and settings are checked every few seconds while the
 * key screen is visible.
 */
export function useKeyConditions(booking: ReservationRecord | undefined, isFocused: boolean) {
  const text = useText();
  const { logEvent } = useMetrics();
  const phone = usePermissions();
  const checklist = useChecklist({ bookingReference: booking?.bookingReference ?? undefined });
  const [missing, setMissing] = useState<typeof nothingMissing>();

  const ask = async () => {
    const next = {
      bluetoothPermission:
        !deviceInfo.isEmulator && !(await phone.areAllBluetoothPermissionsGranted()),
      bluetooth: !(await phone.isBluetoothEnabled()),
      locationPermission: needsLocation && !(await phone.areAllLocationPermissionsGranted()),
      location: needsLocation && !(await phone.isLocationEnabled()),
    };
    setMissing(current => (JSON.stringify(current) === JSON.stringify(next) ? current : next));
  };
  // Errors are ignored, because the next check follows in a few seconds.
  const check = () => void ask().catch(() => {});
  const look = useEffectEvent(check);
  useEffect(() => {
    if (!isFocused) return;
    const first = setTimeout(look);
    const timer = setInterval(look, INTERVAL);
    return () => {
      clearTimeout(first);
      clearInterval(timer);
    };
  }, [isFocused]);

  const condition = (isMissing: boolean | undefined, row: ListItem & { id: string }) =>
    isMissing ? [{ status: 'incomplete' as const, ...row }] : [];

  const conditions = [
    ...(hasBlockingTask(booking, getCurrentUnix()) ? findOpen(checklist) : []),
    ...condition(missing?.bluetoothPermission, {
      id: 'permissions-bluetooth',
      title: text('app.key.condition.bluetoothPermission'),
      icon: 'bluetooth',
      onPress: phone.requestBluetoothPermissions,
    }),
    ...condition(missing?.bluetooth, {
      id: 'enable-bluetooth',
      title: text('app.key.condition.bluetoothEnable'),
      icon: 'bluetooth',
      onPress: phone.requestEnableBluetooth,
      disabled: missing?.bluetoothPermission,
    }),
    ...condition(missing?.locationPermission, {
      id: 'permissions-location',
      title: text('app.key.condition.locationPermission'),
      icon: 'distance',
      onPress: phone.requestLocationPermissions,
    }),
    ...condition(missing?.location, {
      id: 'enable-location',
      title: text('app.key.condition.locationEnable'),
      icon: 'distance',
      onPress: phone.requestEnableLocation,
    }),
  ];

  const isChecked = missing !== undefined;
  const open = isChecked && isFocused ? conditions.map(({ id }) => id).join(', ') : '';
  const reported = useRef('');
  useEffect(() => {
    if (!open || open === reported.current) return;
    reported.current = open;
    logEvent('LockKeyConditionsNotMet', { open_tasks: open });
  }, [open, logEvent]);

  return {
    conditions,
    isChecked,
    conditionsMet: isChecked && conditions.length === 0,
    check,
  };
}
