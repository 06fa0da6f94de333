import { useEffect, useState } from 'react';

/** Maximum time for which a screen waits for its data, in milliseconds. */
const RESPONSE_TIMEOUT_MS = 3000;

interface Question {
  isEnabled: boolean;
  isFetching: boolean;
  isPending: boolean;
  /** True if the data still belongs to the park that was selected before. */
  isPlaceholderData: boolean;
  /** Number of failed attempts of the current request. */
  failureCount: number;
  /** Number of requests for which all attempts have failed. */
  errorUpdateCount: number;
}

const hasNeverFailed = ({ failureCount, errorUpdateCount }: Question) =>
  failureCount === 0 && errorUpdateCount === 0;

/**
 * Returns whether a response is likely to arrive soon. After a failure this is unlikely, because
 * the next attempts may fail, too.
 */
export const mayAnswerSoon = (question: Question) =>
  question.isFetching && hasNeverFailed(question);

/**
 * Returns whether a query has no data for the current park yet, but is likely to get it soon. This
 * includes a paused query, because the queries of the Park tab resume only after it has opened.
 */
export const isOpen = (question: Question) =>
  question.isEnabled &&
  (question.isPending || question.isPlaceholderData) &&
  hasNeverFailed(question);

/**
 * Returns whether a screen should still wait for its data. The result becomes false when nothing is
 * awaited any more, or after a timeout. It then stays false until `subject` changes, because the
 * content that has appeared would otherwise disappear. `subject` identifies the content, for example
 * with a booking reference.
 */
export function useAwaits(isAwaited: boolean, subject: string | null | undefined) {
  const [settled, setSettled] = useState<typeof subject>();
  const isSettled = settled === subject;
  if (!isAwaited && !isSettled) setSettled(subject);
  useEffect(() => {
    if (isSettled) return;
    const limit = setTimeout(setSettled, RESPONSE_TIMEOUT_MS, subject);
    return () => clearTimeout(limit);
  }, [isSettled, subject]);
  return isAwaited && !isSettled;
}
