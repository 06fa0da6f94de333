import { useEffect, useState } from 'react';

/** Milliseconds. Whoever waits any longer is better served with what is known already. */
const RESPONSE_TIMEOUT_MS = 3000;

interface Question {
  isFetching: boolean;
  isPending: boolean;
  /** What shows is the answer to another question: the last park's, until this one's is there. */
  isPlaceholderData: boolean;
  /** Of the current request's tries. */
  failureCount: number;
  /** Of requests that were given up. */
  errorUpdateCount: number;
}

/** What has failed before is asked again by itself: it may come later, or not at all. */
export const mayAnswerSoon = ({ isFetching, failureCount, errorUpdateCount }: Question) =>
  isFetching && failureCount === 0 && errorUpdateCount === 0;

/** Nobody has answered it before, and the first answer is still on its way. */
export const isOpen = (question: Question) =>
  (question.isPending || question.isPlaceholderData) && mayAnswerSoon(question);

/** True for the short while in which what is drawn now would be drawn anew. */
export function useAwaits(isAwaited: boolean) {
  const [isOver, setIsOver] = useState(false);
  useEffect(() => {
    if (!isAwaited) return;
    const limit = setTimeout(() => setIsOver(true), RESPONSE_TIMEOUT_MS);
    return () => {
      clearTimeout(limit);
      setIsOver(false);
    };
  }, [isAwaited]);
  return isAwaited && !isOver;
}
