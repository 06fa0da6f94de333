import { useEffect, useRef, useState } from 'react';

/** Minimum and maximum time for which the spinner is visible, in milliseconds. */
const LEAST = 1500;
const MOST = 5000;

export function useRefreshTimeout() {
  const [isRefreshing, setRefreshing] = useState(false);
  const [isRefreshingConditional, setConditional] = useState(false);
  const timers = useRef<ReturnType<typeof setTimeout>[]>([]);
  const stop = () => timers.current.splice(0).forEach(clearTimeout);
  useEffect(() => stop, []);

  return {
    isRefreshing,
    /**
     * True until `MOST` milliseconds after the start of a refresh. When `isRefreshing` is already
     * false, the spinner is visible only while this is true and the request is running.
     */
    isRefreshingConditional,
    refresh() {
      stop();
      setRefreshing(true);
      setConditional(true);
      timers.current = [
        setTimeout(() => setRefreshing(false), LEAST),
        setTimeout(() => setConditional(false), MOST),
      ];
    },
  };
}
