export interface Position {
  latitude: number;
  longitude: number;
  /** Accuracy in metres, or null if it is unknown. */
  accuracy: number | null;
}

/**
 * Returns the position of the phone. The adapter `permissions` prompts for the location permission.
 */
export interface Location {
  /** Returns whether location services are turned on for the whole phone. */
  isEnabled(): Promise<boolean>;
  /**
   * Asks the guest to turn on location services. On iOS it opens the app’s settings. Rejects if the
   * guest declines.
   */
  requestEnable(): Promise<void>;
  /** Rejects if the position is unknown or takes too long. */
  getPosition(): Promise<Position>;
  /**
   * Reports the current position, and then each change of at least `metres`. Reports nothing
   * without permission.
   */
  watchPosition(metres: number, listener: (position: Position) => void): () => void;
}
