import { inSandbox, sandboxUrl } from '../build';
import { firstView } from '../firstView';

/**
 * Analytics and crash reports. The operator's own services are not part of this build: in the
 * sandbox everything reported stands in its log, elsewhere it goes nowhere.
 */
type Value = string | number | boolean | null | undefined;
export type Params = Record<string, Value | readonly Value[]>;

let gathered: object[] = [];

function send() {
  fetch(sandboxUrl('/sandbox/events'), {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ events: gathered }),
  }).catch(() => {});
  gathered = [];
}

/** While the app starts, dozens come in. They go out together, once the first view has what it needs. */
export function report(event: string, name: string, params: Params = {}) {
  if (!inSandbox) return;
  gathered.push({ event, name, params });
  if (gathered.length === 1) void firstView.then(send);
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
