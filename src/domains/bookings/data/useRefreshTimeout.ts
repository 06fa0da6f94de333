import { useEffect, useRef, useState } from 'react';

/** Milliseconds for which a pull shows its spinner at the least, and at the most. */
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
    /** Shows the spinner for as long as the answer is still on its way. */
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
