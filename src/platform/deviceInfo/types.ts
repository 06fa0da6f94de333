export interface DeviceInfo {
  isTablet(): boolean;
  systemVersion: string;
  /** Android’s API level, or null on other systems. */
  apiLevel: number | null;
  /** Returns the memory that the app may use, in bytes, or null if it is unknown. */
  getMaxMemory(): Promise<number | null>;
  /** Returns an id that stays the same as long as the app is installed. */
  getUniqueId(): Promise<string>;
  /** Returns the locale of the device, such as "nl-BE". */
  locale(): string;
  /** Returns the country of the device’s region setting, such as "NL". */
  country(): string;
  /** True during an end-to-end test. The app then skips its animations. */
  isTestRunner: boolean;
  /** True on an emulator, which has no Bluetooth. */
  isEmulator: boolean;
}
