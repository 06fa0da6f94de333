export type BluetoothState =
  'Unknown' | 'Resetting' | 'Unsupported' | 'Unauthorized' | 'PoweredOff' | 'PoweredOn';

/**
 * Returns whether Bluetooth is turned on, and lets the guest turn it on. This adapter doesn’t
 * communicate with the doors, because the adapter `lock` does.
 */
export interface Bluetooth {
  /** Returns the Bluetooth state. On iOS the first call prompts for the Bluetooth permission. */
  getState(): Promise<BluetoothState>;
  /** Asks the guest to turn on Bluetooth. Rejects if the guest declines. */
  requestEnable(): Promise<void>;
}
