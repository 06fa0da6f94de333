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
 * Writes an event to the sandbox’s log. Events during the start are sent in one request after the
 * first screen has appeared, so that they don’t delay it.
 */
export function report(event: string, name: string, params: Params = {}) {
  if (!inSandbox) return;
  gathered.push({ event, name, params });
  if (gathered.length === 1) void firstScreen.then(send);
}

let collecting = true;

/** Reports analytics events to the sandbox’s log, and to Firebase if this build contains it. */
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
  /** Returns Firebase’s id of this installation, or null in builds without Firebase. */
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
