import { useEffect, useState } from 'react';

/** Maximum time for which a screen waits for its data, in milliseconds. */
const RESPONSE_TIMEOUT_MS = 3000;

interface Question {
  isFetching: boolean;
  isPending: boolean;
  /** True if the data belongs to the previous park. */
  isPlaceholderData: boolean;
  /** Number of failed attempts of the current request. */
  failureCount: number;
  /** Number of requests for which all attempts have failed. */
  errorUpdateCount: number;
}

/** Returns whether a response can arrive soon. A query that has failed before may never succeed. */
export const mayAnswerSoon = ({ isFetching, failureCount, errorUpdateCount }: Question) =>
  isFetching && failureCount === 0 && errorUpdateCount === 0;

/** Returns whether the first response of a query can arrive soon. */
export const isOpen = (question: Question) =>
  (question.isPending || question.isPlaceholderData) && mayAnswerSoon(question);

/** Returns whether a screen should still wait for data, which ends after a timeout. */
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
