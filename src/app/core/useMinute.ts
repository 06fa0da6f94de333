import { useSyncExternalStore } from 'react';
import { now } from './clock';

const MINUTE = 60_000;
const getMinute = () => Math.floor(now() / MINUTE);

function subscribe(listener: () => void) {
  const timer = setInterval(listener, MINUTE);
  return () => clearInterval(timer);
}

/** Draws anew in another minute: the clock goes on while the guest only looks at the page. */
export const useMinute = () => useSyncExternalStore(subscribe, getMinute);
