export type BluetoothState =
  'Unknown' | 'Resetting' | 'Unsupported' | 'Unauthorized' | 'PoweredOff' | 'PoweredOn';

/** The phone's Bluetooth as a whole. What it is used for is the lock's matter. */
export interface Bluetooth {
  /** An iPhone asks the guest for the right to use Bluetooth when this is first called. */
  getState(): Promise<BluetoothState>;
  /** Asks the guest to switch it on. Fails when the guest would rather not. */
  requestEnable(): Promise<void>;
}
