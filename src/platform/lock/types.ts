/**
 * Event during an attempt to open a door. The names are "openDoorEventFound",
 * "openDoorEventSuccess", "openDoorEventFailed" with an `error`, "openDoorEventTimeout" and
 * "openDoorEventAlreadyRunning".
 */
export interface DoorEvent {
  eventName: string;
  error?: string;
}

/**
 * Lock SDK, which opens doors with the mobile keys on the phone. Each shared booking has its own
 * mobile key, stored under the booking reference. All of the guest’s own bookings use one mobile
 * key, whose `bookingReference` is null.
 */
export interface Lock {
  initialize(): Promise<unknown>;
  hasMobileKey(bookingReference: string | null): Promise<boolean>;
  clearMobileKey(bookingReference: string | null): Promise<void>;
  /**
   * Returns the phone’s public key for the lock provider. `deviceName` is the name under which the
   * phone is registered.
   */
  getPublicKey(deviceName: string): Promise<string | null>;
  /** Downloads the mobile key unless it is already on the phone. */
  getOrFetchMobileKey(
    userToken: string,
    generatedId: string,
    bookingReference: string | null,
  ): Promise<void>;
  /** Starts an attempt to open the lock next to the phone. Events report the result. */
  openDoor(
    deviceName: string,
    generatedId: string,
    userToken: string,
    bookingReference: string | null,
  ): Promise<void>;
  listenForDoorEvents(listener: (event: DoorEvent) => void): void;
  /** Removes all listeners. It doesn’t stop the current attempt to open a door. */
  stopListeningForDoorEvents(): void;

  /**
   * Keeps iOS from opening Apple Pay near a lock. On Android, the four functions for Apple Pay do
   * nothing and return true.
   */
  suppressApplePay(): Promise<unknown>;
  enableApplePay(): Promise<unknown>;
  /** Returns whether Apple Pay is suppressed at the moment. */
  getSuppressionStatus(): Promise<boolean>;
  /** Returns whether the iPhone has Apple’s pass library, which can suppress Apple Pay. */
  getPassLibraryAvailable(): Promise<boolean>;
  /** Lets iOS ask the guest to turn on Bluetooth. */
  requestEnableBluetooth(): Promise<void>;
}
