import { useEffect, useEffectEvent, useRef } from 'react';
import { useAppState } from '@/core/useAppState';
import { reachability } from '@/platform/reachability';

/** Milliseconds. It doubles each time: a key that can't be had must not keep the lock's cloud busy. */
const FIRST_PAUSE = 5000;
/** Not longer: it grows with every return of the guest, and a browser takes a month for no time at all. */
const LONGEST_PAUSE = 3_600_000;

/**
 * Tries again for as long as something is missing: after a pause, and at once when the connection or
 * the guest comes back.
 */
export function useNextTry(isMissing: boolean, again: () => void) {
  const tries = useRef(0);
  const tryNow = () => {
    if (!isMissing) return;
    tries.current += 1;
    again();
  };
  useAppState({ onForeground: tryNow });
  const next = useEffectEvent(tryNow);

  useEffect(() => {
    if (!isMissing) return;
    let timer: ReturnType<typeof setTimeout>;
    const plan = () => {
      timer = setTimeout(
        () => {
          next();
          plan();
        },
        Math.min(FIRST_PAUSE * 2 ** tries.current, LONGEST_PAUSE),
      );
    };
    plan();
    let wasOnline = true;
    const stop = reachability.onChange(isOnline => {
      if (isOnline && !wasOnline) next();
      wasOnline = isOnline;
    });
    return () => {
      clearTimeout(timer);
      stop();
    };
  }, [isMissing]);
}
