export type Value = string | number;

/** Values that the operator changes from afar. */
export interface RemoteConfig {
  /** Until then what was fetched last is fresh enough. */
  setMinimumFetchInterval(milliseconds: number): Promise<void>;
  setDefaults(values: Record<string, Value>): Promise<void>;
  fetchAndActivate(): Promise<void>;
  /** Tells when other values than before are in force. */
  onActivated(listener: () => void): () => void;
  /** 0 when there is no such value. */
  getNumber(name: string): number;
  getString(name: string): string;
}
