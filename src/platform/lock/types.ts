/**
 * The lock vendor's kit, which holds the phone's mobile keys: one for each booking whose key was
 * shared with this phone, and the guest's own one, which has no booking reference.
 */
export interface Lock {
  initialize(): Promise<void>;
  /** Lets an iPhone ask the guest to switch Bluetooth on. */
  requestEnableBluetooth(): Promise<void>;
  hasMobileKey(bookingReference: string | null): Promise<boolean>;
  clearMobileKey(bookingReference: string | null): Promise<void>;
}
