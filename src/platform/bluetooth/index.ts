import { Platform } from 'react-native';
import manager from 'react-native-ble-manager';
import { lock } from '../lock';
import { reuseOpenDialog } from '../reuseOpenDialog';
import type { Bluetooth, BluetoothState } from './types';

export type { BluetoothState } from './types';

const isIos = Platform.OS === 'ios';

/** Time in which iOS reports the first state, in milliseconds. */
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

/** Starts the native module. On iOS it reports no state before that; Android doesn’t need it. */
function startOnIos() {
  // `showAlert: false` hides the system’s alert. The lock SDK asks the guest to turn on Bluetooth
  // when a door needs it.
  if (isIos) started ??= manager.start({ showAlert: false });
  return started;
}

/** Waits for the first state that iOS reports. */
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
