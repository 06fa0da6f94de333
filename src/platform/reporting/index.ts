import { inSandbox, sandboxUrl } from '../build';

/**
 * Analytics and crash reports. The operator's own services are not part of this build: in the
 * sandbox everything reported stands in its log, elsewhere it goes nowhere.
 */
type Value = string | number | boolean | null | undefined;
export type Params = Record<string, Value | readonly Value[]>;

export function report(event: string, name: string, params: Params = {}) {
  if (!inSandbox) return;
  fetch(sandboxUrl('/sandbox/event'), {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ event, name, params }),
  }).catch(() => {});
}

let collecting = true;

export const analytics = {
  logEvent: (name: string, params?: Params) => collecting && report('analytics', name, params),
  logScreenView: (name: string) => collecting && report('screen', name),
  setUserProperty: (name: string, value: string | null) =>
    collecting && report('property', name, { value }),
  /** The service's own name for this installation. Without the service there is none. */
  getAppInstanceId: async (): Promise<string | null> => null,
  setCollectionEnabled(enabled: boolean) {
    collecting = enabled;
  },
};

export const crashReports = {
  record: (error: unknown, name: string) =>
    report('crash', name, { message: error instanceof Error ? error.message : String(error) }),
};
