import { useCallback } from 'react';
import { useSurvicate } from '@/analytics/metrics';

/** Milliseconds after which the guest has arrived elsewhere, and can take a question. */
const DELAY = 6500;

/** Asks how it was, some time after it is called. */
export function useLateSurvey(name: string) {
  const { invokeEvent } = useSurvicate();
  return useCallback(() => void setTimeout(invokeEvent, DELAY, name), [invokeEvent, name]);
}
