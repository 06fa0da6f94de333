import { useSyncExternalStore } from 'react';
import { now } from './clock';

const MINUTE = 60_000;
const getMinute = () => Math.floor(now() / MINUTE);

/** Calls the listener at the start of each clock minute. */
function subscribe(listener: () => void) {
  let timer: ReturnType<typeof setTimeout>;
  const wait = () => {
    timer = setTimeout(
      () => {
        listener();
        wait();
      },
      MINUTE - (now() % MINUTE),
    );
  };
  wait();
  return () => clearTimeout(timer);
}

/** Returns the current minute since 1970, and re-renders the component when it changes. */
export const useMinute = () => useSyncExternalStore(subscribe, getMinute);
