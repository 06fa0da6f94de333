export interface DeviceInfo {
  isTablet(): boolean;
  systemVersion: string;
  /** Android's API level. */
  apiLevel: number | null;
  /** Bytes that the system grants the app; null where it does not say. */
  getMaxMemory(): Promise<number | null>;
  /** Stays the same for as long as the app is installed. */
  getUniqueId(): Promise<string>;
  /** The device's locale identifier, such as "nl-BE". */
  locale(): string;
  /** Where the phone is at home, such as "NL", in whatever language. */
  country(): string;
  /** True while an end-to-end test drives the app: movement then jumps to its end. */
  isTestRunner: boolean;
  /** A computer plays the phone: it has no radio. */
  isEmulator: boolean;
}
