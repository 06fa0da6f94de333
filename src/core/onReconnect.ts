import { reachability } from '@/platform/reachability';

/** Calls the listener each time the phone is online again after it was offline. */
export function onReconnect(listener: () => void) {
  let wasOnline = true;
  return reachability.onChange(isOnline => {
    if (isOnline && !wasOnline) listener();
    wasOnline = isOnline;
  });
}
