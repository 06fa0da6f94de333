import { reachability } from '@/platform/reachability';

export function onReconnect(listener: () => void) {
  let wasOnline = true;
  return reachability.onChange(isOnline => {
    if (isOnline && !wasOnline) listener();
    wasOnline = isOnline;
  });
}
