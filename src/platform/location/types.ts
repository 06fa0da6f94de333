export interface Position {
  /** Degrees. */
  latitude: number;
  longitude: number;
  /** Metres; null when the phone does not say. */
  accuracy: number | null;
}

/** Where the phone is. It asks for no right: see `permissions`. */
export interface Location {
  /** The switch for the whole phone, which no app can see past. */
  isEnabled(): Promise<boolean>;
  /** Asks the guest to turn that switch; an iPhone only opens its settings. Fails when it stays off. */
  requestEnable(): Promise<void>;
  /** Fails when there is none, or none in time. */
  getPosition(): Promise<Position>;
  /** Tells the position now and after every move of so many metres; never anything without the right. */
  watchPosition(metres: number, listener: (position: Position) => void): () => void;
}
