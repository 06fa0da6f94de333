import { useSyncExternalStore } from 'react';
import { now } from './clock';

const MINUTE = 60_000;
const getMinute = () => Math.floor(now() / MINUTE);

/** With the clock's own minutes: what opens at three opens on the stroke. */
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

/** Draws anew in another minute: the clock goes on while the guest only looks at the page. */
export const useMinute = () => useSyncExternalStore(subscribe, getMinute);
