type Value = string | number | boolean | null | undefined;
export type Params = Record<string, Value | readonly Value[]>;

/** The operator's own services for analytics and crash reports. */
export interface ReportingSdk {
  logEvent(name: string, params?: Params): void;
  logScreenView(name: string): void;
  setUserProperty(name: string, value: string | null): void;
  /** The service's own name for this installation. */
  getAppInstanceId(): Promise<string | null>;
  setCollectionEnabled(enabled: boolean): void;
  recordError(error: Error, name: string): void;
}
