import { Platform } from 'react-native';
import manager from 'react-native-ble-manager';
import { lock } from '../lock';
import { reuseOpenDialog } from '../reuseOpenDialog';
import type { Bluetooth, BluetoothState } from './types';

export type { BluetoothState } from './types';

const isIos = Platform.OS === 'ios';

/** Time that `awaitState` waits for iOS to report the Bluetooth state, in milliseconds. */
const STATE_TIMEOUT_MS = 1000;

const states: Record<string, BluetoothState> = {
  on: 'PoweredOn',
  off: 'PoweredOff',
  turning_on: 'PoweredOff',
  turning_off: 'PoweredOff',
  resetting: 'Resetting',
  unsupported: 'Unsupported',
  unauthorized: 'Unauthorized',
};

let started: Promise<void> | undefined;

/**
 * Starts the native module on iOS, where it can return the Bluetooth state only after the start.
 * Android needs no start.
 */
function startOnIos() {
  // Hides the alert of iOS that asks the guest to turn on Bluetooth. `requestEnable` below asks the
  // guest through the lock SDK instead.
  if (isIos) started ??= manager.start({ showAlert: false });
  return started;
}

/** Waits until iOS reports the Bluetooth state. Returns "Unknown" if that takes too long. */
const awaitState = () =>
  new Promise<BluetoothState>(resolve => {
    const settle = (state: BluetoothState) => {
      told.remove();
      clearTimeout(timer);
      resolve(state);
    };
    const told = manager.onDidUpdateState(({ state }) => {
      const known = states[state];
      if (known) settle(known);
    });
    const timer = setTimeout(() => settle('Unknown'), STATE_TIMEOUT_MS);
  });

export const bluetooth: Bluetooth = {
  async getState() {
    await startOnIos();
    return states[await manager.checkState()] ?? awaitState();
  },
  requestEnable: () =>
    isIos
      ? lock.requestEnableBluetooth()
      : reuseOpenDialog('turn Bluetooth on', () => manager.enableBluetooth()),
};
