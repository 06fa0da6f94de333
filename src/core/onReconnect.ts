import { reachability } from '@/platform/reachability';

/** Tells each time that the connection comes back, and not that it is there already. */
export function onReconnect(listener: () => void) {
  let wasOnline = true;
  return reachability.onChange(isOnline => {
    if (isOnline && !wasOnline) listener();
    wasOnline = isOnline;
  });
}
