import { useEffect, useState } from 'react';

/** Maximum time for which a screen waits for its data, in milliseconds. */
const RESPONSE_TIMEOUT_MS = 3000;

interface Question {
  isFetching: boolean;
  isPending: boolean;
  /** True if the data still belongs to the park that was selected before. */
  isPlaceholderData: boolean;
  /** Number of failed attempts of the current request. */
  failureCount: number;
  /** Number of requests for which all attempts have failed. */
  errorUpdateCount: number;
}

/**
 * Returns whether a response is likely to arrive soon. After a failure this is unlikely, because
 * the next attempts may fail, too.
 */
export const mayAnswerSoon = ({ isFetching, failureCount, errorUpdateCount }: Question) =>
  isFetching && failureCount === 0 && errorUpdateCount === 0;

/** Returns whether a query has no data for the current park yet, but is likely to get it soon. */
export const isOpen = (question: Question) =>
  (question.isPending || question.isPlaceholderData) && mayAnswerSoon(question);

/**
 * Returns whether a screen should still wait for its data. The result becomes false after a
 * timeout, even if the data is still missing.
 */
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
