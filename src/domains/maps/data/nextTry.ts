import { useEffect, useEffectEvent, useRef } from 'react';

/** Milliseconds until the next try, at first and at the most. */
const FIRST_PAUSE = 10_000;
const LONGEST_PAUSE = 300_000;

/** Tries a drawing again that could not be had, less and less often. */
export function useNextTry(hasFailed: boolean, tryAgain: () => void) {
  const tries = useRef(0);
  const next = useEffectEvent(() => {
    tries.current++;
    tryAgain();
  });
  useEffect(() => {
    if (!hasFailed) return;
    const pause = Math.min(FIRST_PAUSE * 2 ** tries.current, LONGEST_PAUSE);
    const timer = setTimeout(() => next(), pause);
    return () => clearTimeout(timer);
  }, [hasFailed]);
}
