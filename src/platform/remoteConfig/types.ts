export type Value = string | number;

/** Values that the operator can change without a new version of the app. */
export interface RemoteConfig {
  /**
   * Sets the time for which `fetchAndActivate` uses the last fetched values instead of fetching new
   * ones.
   */
  setMinimumFetchInterval(milliseconds: number): Promise<void>;
  setDefaults(values: Record<string, Value>): Promise<void>;
  fetchAndActivate(): Promise<void>;
  /** Calls the listener when values have changed. Returns a function that removes the listener. */
  onActivated(listener: () => void): () => void;
  /** Returns 0 if the value is missing. */
  getNumber(name: string): number;
  getString(name: string): string;
}
