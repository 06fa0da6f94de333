import { useEffect, useState } from 'react';

/** Milliseconds. Whoever waits any longer is better served with what is known already. */
const PATIENCE = 3000;

interface Question {
  isLoading: boolean;
  failureCount: number;
}

/** Nobody has answered it before, and the first answer is still on its way. */
export const isOpen = ({ isLoading, failureCount }: Question) => isLoading && failureCount === 0;

/** True for the short while in which what is drawn now would be drawn anew. */
export function useAwaits(isAwaited: boolean) {
  const [isOver, setIsOver] = useState(false);
  useEffect(() => {
    if (!isAwaited) return;
    const limit = setTimeout(() => setIsOver(true), PATIENCE);
    return () => {
      clearTimeout(limit);
      setIsOver(false);
    };
  }, [isAwaited]);
  return isAwaited && !isOver;
}
