export type Value = string | number;

/** Values that the operator can change without a new version of the app. */
export interface RemoteConfig {
  /** Sets the time in which `fetchAndActivate` doesn’t fetch the values again. */
  setMinimumFetchInterval(milliseconds: number): Promise<void>;
  setDefaults(values: Record<string, Value>): Promise<void>;
  fetchAndActivate(): Promise<void>;
  /** Calls the listener when new values are active. Returns a function that removes the listener. */
  onActivated(listener: () => void): () => void;
  /** Returns 0 if the value is missing. */
  getNumber(name: string): number;
  getString(name: string): string;
}
