/** Geofence: a circle that the phone watches, even while the app is closed. */
export interface Region {
  id: string;
  /** Coordinates of the centre, in degrees. */
  lat: number;
  lng: number;
  /** Radius in metres. */
  radius: number;
}

export type Transition = 'onEnter' | 'onExit';

export interface GeofenceService {
  /**
   * Needs the permission for the location in the background. A phone that is already inside reports
   * an entry immediately.
   */
  add(region: Region): Promise<void>;
  remove(id: string): Promise<void>;
  removeAll(): Promise<void>;
  getRegisteredGeofences(): Promise<string[]>;
  /**
   * Registers the geofences again if the system has stopped watching them. This happens while
   * location services or the permission are turned off.
   */
  renew(): Promise<void>;
  /**
   * Sets the listener for entries and exits. Call it while the bundle loads, because the system
   * starts the app in the background without rendering it. The system keeps the app running until
   * the promise settles.
   */
  listen(listener: (transition: Transition, id: string) => Promise<void>): void;
}
