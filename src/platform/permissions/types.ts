/**
 * Permissions that the app uses. `location` is the exact position while the app is open.
 * `roughLocation` is the approximate position, for which only Android has a separate permission.
 */
export type Permission =
  | 'location'
  | 'roughLocation'
  | 'backgroundLocation'
  | 'microphone'
  | 'bluetooth'
  | 'notifications';

/**
 * Result of a permission. After "denied" the app may prompt again. "blocked" can only be changed in
 * the settings. "unavailable" means that the system has no such permission: iOS and Android before
 * version 12 have none for `bluetooth`.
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
  /** Returns the current state of the permission without prompting the guest. */
  check(permission: Permission): Promise<PermissionAnswer>;
  /**
   * Prompts for the permission. Returns its current state if the system doesn’t show the prompt any
   * more.
   */
  request(permission: Permission, rationale?: Rationale): Promise<PermissionAnswer>;
  /** Opens the app’s permissions in the system’s settings. */
  openSettings(): void;
}
