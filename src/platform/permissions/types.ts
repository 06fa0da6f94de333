/**
 * What the guest decides about. `location` is the exact place while the app is open; Android also
 * grants a rough one alone. Where a phone asks for no such right, the answer is "unavailable":
 * for Bluetooth that is an iPhone, and Android before version 12.
 */
export type Permission =
  | 'location'
  | 'roughLocation'
  | 'backgroundLocation'
  | 'microphone'
  | 'bluetooth'
  | 'notifications';

/** "denied" may be asked again, "blocked" only changes in the settings. */
export type PermissionAnswer = 'granted' | 'denied' | 'blocked' | 'unavailable';

/** Why the app asks: Android shows it to a guest who refused before. */
export interface Rationale {
  title: string;
  message: string;
  buttonNegative: string;
  buttonPositive: string;
}

export interface Permissions {
  /** Never shows anything. */
  check(permission: Permission): Promise<PermissionAnswer>;
  /** Answers at once, and without a dialog, where the phone no longer asks. */
  request(permission: Permission, rationale?: Rationale): Promise<PermissionAnswer>;
  /** The app's page in the phone's settings. */
  openSettings(): void;
}
