import { type EventKey, Events } from '@/analytics/events';
import { analytics, type Params } from '@/platform/reporting';

/** Logs an analytics event from code that runs without React. */
export function headlessLogEvent(key: EventKey, params: Params) {
  try {
    analytics.logEvent(Events[key], params);
  } catch {
    // An error in analytics must not affect the action that is being logged.
  }
}
