import { useEffect, useEffectEvent, useRef, useState } from 'react';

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

/** One drawing of a map after another, until its style can be had. `key` tells them apart. */
export function useMapDrawing(styleUrl: string) {
  const [key, setKey] = useState(0);
  const [isDrawn, setIsDrawn] = useState(false);
  const [failedStyle, setFailedStyle] = useState('');
  // Who turns back to another style finds the map there.
  const hasFailed = failedStyle === styleUrl;
  const drawAgain = () => {
    setIsDrawn(false);
    setFailedStyle('');
    setKey(key + 1);
  };
  useNextTry(hasFailed, drawAgain);
  return {
    key,
    isDrawn,
    hasFailed,
    drawAgain,
    onDrawn: () => setIsDrawn(true),
    onFailed: () => setFailedStyle(styleUrl),
  };
}
