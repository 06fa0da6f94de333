/** "openDoorEventFound", "…Success", "…Failed" with its `error`, "…Timeout" or "…AlreadyRunning". */
export interface DoorEvent {
  eventName: string;
  error?: string;
}

/**
 * The lock vendor's kit, which holds the phone's mobile keys: one for each booking whose key was
 * shared with this phone, and the guest's own one, which has no booking reference.
 */
export interface Lock {
  initialize(): Promise<unknown>;
  hasMobileKey(bookingReference: string | null): Promise<boolean>;
  clearMobileKey(bookingReference: string | null): Promise<void>;
  /** Of the phone, by the name under which it is registered; empty where the kit has none. */
  getPublicKey(deviceName: string): Promise<string | null>;
  /** Needs a connection, unless the key is there. */
  getOrFetchMobileKey(
    userToken: string,
    generatedId: string,
    bookingReference: string | null,
  ): Promise<void>;
  /** Tries to open whatever lock the phone is held to. The outcome comes as an event. */
  openDoor(
    deviceName: string,
    generatedId: string,
    userToken: string,
    bookingReference: string | null,
  ): Promise<void>;
  listenForDoorEvents(listener: (event: DoorEvent) => void): void;
  /** Removes every listener. An attempt that runs goes on. */
  stopListeningForDoorEvents(): void;

  /** While the phone is held to a lock, iOS must not offer to pay. Elsewhere these say true. */
  suppressApplePay(): Promise<unknown>;
  enableApplePay(): Promise<unknown>;
  getSuppressionStatus(): Promise<boolean>;
  getPassLibraryAvailable(): Promise<boolean>;
  /** Lets iOS ask the guest to switch Bluetooth on. */
  requestEnableBluetooth(): Promise<void>;
}
