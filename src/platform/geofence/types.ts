/** A circle that the phone watches, also while the app is closed. */
export interface Region {
  id: string;
  /** Degrees. */
  lat: number;
  lng: number;
  /** Metres. */
  radius: number;
}

export type Transition = 'onEnter' | 'onExit';

export interface GeofenceService {
  /** Needs the right to the location at any time. A phone in the circle enters it at once. */
  add(region: Region): Promise<void>;
  remove(id: string): Promise<void>;
  removeAll(): Promise<void>;
  getRegisteredGeofences(): Promise<string[]>;
  /**
   * A phone that could not tell where it was, or might not, has given its regions up. This notices
   * it, and tells them once more as soon as that makes sense.
   */
  renew(): Promise<void>;
  /**
   * To be called while the code is loaded, as nothing else of the app runs when the phone wakes it.
   * The phone lets it run until the answer is there.
   */
  listen(listener: (transition: Transition, id: string) => Promise<void>): void;
}
