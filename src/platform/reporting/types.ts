type Value = string | number | boolean | null | undefined;
export type Params = Record<string, Value | readonly Value[]>;

/** Firebase functions for analytics and crash reports. */
export interface ReportingSdk {
  logEvent(name: string, params?: Params): void;
  logScreenView(name: string): void;
  setUserProperty(name: string, value: string | null): void;
  /** Returns Firebase’s id of this installation. */
  getAppInstanceId(): Promise<string | null>;
  setCollectionEnabled(enabled: boolean): void;
  recordError(error: Error, name: string): void;
}
