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
 * Writes an event to the sandbox’s log. The events of the start are sent together after the first
 * screen, so that their requests don’t slow it down.
 */
export function report(event: string, name: string, params: Params = {}) {
  if (!inSandbox) return;
  gathered.push({ event, name, params });
  if (gathered.length === 1) void firstScreen.then(send);
}

let collecting = true;

/** Reports events to Firebase, if this build contains it, and to the sandbox’s log. */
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
  /** Returns the id of this installation in Firebase, or null without Firebase. */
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
