/**
 * Geofence: a circular area. The phone reports when it enters or leaves this area, even while the
 * app is closed.
 */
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
   * Starts to watch a geofence. The app needs the permission to use the location in the background.
   * If the phone is already inside the geofence, the listener is called immediately.
   */
  add(region: Region): Promise<void>;
  remove(id: string): Promise<void>;
  removeAll(): Promise<void>;
  getRegisteredGeofences(): Promise<string[]>;
  /**
   * Registers the geofences again if the system has stopped watching them. The system stops when
   * location services or the location permission are turned off.
   */
  renew(): Promise<void>;
  /**
   * Sets the listener that is called when the phone enters or leaves a geofence. Call this function
   * at the top level of a module, because the system can start the app in the background without
   * rendering a component. The system keeps the app running until the listener’s promise settles.
   */
  listen(listener: (transition: Transition, id: string) => Promise<void>): void;
}
