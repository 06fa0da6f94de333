/**
 * Permissions that the app uses. `location` is the exact position while the app is open, and
 * `roughLocation` the approximate one, which only Android has.
 */
export type Permission =
  | 'location'
  | 'roughLocation'
  | 'backgroundLocation'
  | 'microphone'
  | 'bluetooth'
  | 'notifications';

/**
 * After "denied" the app may prompt again. "blocked" can only be changed in the settings.
 * "unavailable" means that the system has no such permission: for `bluetooth` that is iOS, and
 * Android before version 12.
 */
export type PermissionAnswer = 'granted' | 'denied' | 'blocked' | 'unavailable';

/** Texts that explain the permission to an Android guest who has refused it before. */
export interface Rationale {
  title: string;
  message: string;
  buttonNegative: string;
  buttonPositive: string;
}

export interface Permissions {
  /** Returns the current state without prompting. */
  check(permission: Permission): Promise<PermissionAnswer>;
  /** Prompts for the permission. Returns immediately if the system shows no prompt any more. */
  request(permission: Permission, rationale?: Rationale): Promise<PermissionAnswer>;
  /** Opens the app’s permissions in the system’s settings. */
  openSettings(): void;
}
