import { inSandbox, sandboxUrl } from '../build';
import { firstScreen } from '../firstScreen';
import { reportingSdk } from './reportingSdk';
import type { Params } from './types';

export type { Params } from './types';

let gathered: object[] = [];

function send() {
  fetch(sandboxUrl('/sandbox/events'), {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ events: gathered }),
  }).catch(() => {});
  gathered = [];
}

/**
 * Writes into the sandbox's log, where everything reported can be seen. While the app starts, dozens come
 * in: they go out together, once the first view has what it needs.
 */
export function report(event: string, name: string, params: Params = {}) {
  if (!inSandbox) return;
  gathered.push({ event, name, params });
  if (gathered.length === 1) void firstScreen.then(send);
}

let collecting = true;

/** What guests do. A build without the operator's services tells the sandbox at most. */
export const analytics = {
  logEvent(name: string, params?: Params) {
    if (!collecting) return;
    report('analytics', name, params);
    reportingSdk?.logEvent(name, params);
  },
  logScreenView(name: string) {
    if (!collecting) return;
    report('screen', name);
    reportingSdk?.logScreenView(name);
  },
  setUserProperty(name: string, value: string | null) {
    if (!collecting) return;
    report('property', name, { value });
    reportingSdk?.setUserProperty(name, value);
  },
  /** The service's own name for this installation. Without the service there is none. */
  getAppInstanceId: async () => (reportingSdk ? reportingSdk.getAppInstanceId() : null),
  setCollectionEnabled(enabled: boolean) {
    collecting = enabled;
    reportingSdk?.setCollectionEnabled(enabled);
  },
};

export const crashReports = {
  record(thrown: unknown, name: string) {
    const error = thrown instanceof Error ? thrown : new Error(String(thrown));
    report('crash', name, { message: error.message });
    reportingSdk?.recordError(error, name);
  },
};
