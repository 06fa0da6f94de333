export type BluetoothState =
  'Unknown' | 'Resetting' | 'Unsupported' | 'Unauthorized' | 'PoweredOff' | 'PoweredOn';

/** State of the phone’s Bluetooth. The adapter `lock` does the communication with doors. */
export interface Bluetooth {
  /** Returns the state. On iOS the first call prompts for the Bluetooth permission. */
  getState(): Promise<BluetoothState>;
  /** Asks the guest to turn on Bluetooth. Rejects if the guest declines. */
  requestEnable(): Promise<void>;
}
