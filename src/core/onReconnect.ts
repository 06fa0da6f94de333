import { reachability } from '@/platform/reachability';

/**
 * Calls the listener each time the phone gets its connection back. The first report after the start
 * is ignored.
 */
export function onReconnect(listener: () => void) {
  let wasOnline = true;
  return reachability.onChange(isOnline => {
    if (isOnline && !wasOnline) listener();
    wasOnline = isOnline;
  });
}
