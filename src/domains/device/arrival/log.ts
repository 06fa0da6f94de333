import { type EventKey, Events } from '@/analytics/events';
import { analytics, type Params } from '@/platform/reporting';

/** For code that runs without the screens' own metrics. */
export function headlessLogEvent(key: EventKey, params: Params) {
  try {
    analytics.logEvent(Events[key], params);
  } catch {
    // Measuring never stands in the way of what is measured.
  }
}
