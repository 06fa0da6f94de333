import { useEffect, useEffectEvent, useRef } from 'react';
import { onReconnect } from './onReconnect';
import { useAppState } from './useAppState';

/**
 * Delay before the first retry, in milliseconds. The delay doubles after each attempt, so that a
 * failing service isn’t overloaded.
 */
const FIRST_PAUSE = 5000;
/**
 * Longest delay between two retries, in milliseconds. Without a limit, it would exceed the largest
 * delay of `setTimeout`, which then fires immediately.
 */
const LONGEST_PAUSE = 3_600_000;

interface Wanted {
  /** True while the data is missing and no request is running. */
  isMissing: boolean;
  /** True once the data is loaded. The next failure then starts with the shortest delay again. */
  isThere: boolean;
}

/**
 * Calls `again` while data is missing, at growing intervals. It is also called immediately when the
 * phone is online again, and when the guest returns to the app.
 */
export function useRetry({ isMissing, isThere }: Wanted, again: () => void) {
  const tries = useRef(0);
  useEffect(() => {
    if (isThere) tries.current = 0;
  }, [isThere]);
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
    const stop = onReconnect(() => next());
    return () => {
      clearTimeout(timer);
      stop();
    };
  }, [isMissing]);
}
