import { Platform } from 'react-native';
import { BluetoothStateManager as manager } from 'react-native-bluetooth-state-manager';
import { askOnce } from '../askOnce';
import { lock } from '../lock';
import type { Bluetooth, BluetoothState } from './types';

export type { BluetoothState } from './types';

/** Milliseconds in which an iPhone tells the state after it was first asked. */
const LIMIT = 1000;

export const bluetooth: Bluetooth = {
  async getState() {
    const state = await manager.getState();
    if (state !== 'Unknown') return state;
    return new Promise<BluetoothState>(resolve => {
      const settle = (settled: BluetoothState) => {
        stop();
        clearTimeout(timer);
        resolve(settled);
      };
      const stop = manager.addListener(settle, false);
      const timer = setTimeout(() => settle('Unknown'), LIMIT);
    });
  },
  onChange: listener => manager.addListener(listener, false),
  // On an iPhone only the lock's software can ask.
  requestEnable: () =>
    Platform.OS === 'ios'
      ? lock.requestEnableBluetooth()
      : askOnce('turn Bluetooth on', manager.requestToEnable),
  openSettings: () => void manager.openSettings().catch(() => {}),
};
