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
     * True for `MOST` milliseconds after a refresh has started. When `isRefreshing` is false again,
     * the spinner is visible only while this value is true and the request is still running.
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
