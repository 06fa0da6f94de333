import { useEffect, useEffectEvent, useRef } from 'react';
import { onReconnect } from './onReconnect';
import { useAppState } from './useAppState';

/** Milliseconds. It doubles each time: what can't be had must not keep a service busy. */
const FIRST_PAUSE = 5000;
/** Not longer: it grows with every return of the guest, and a browser takes a month for no time at all. */
const LONGEST_PAUSE = 3_600_000;

interface Wanted {
  /** And nothing is under way. */
  isMissing: boolean;
  /** Should it get lost, the pauses start afresh. */
  isThere: boolean;
}

/**
 * Tries again for as long as something is missing: after a pause, and at once when the connection or
 * the guest comes back.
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
