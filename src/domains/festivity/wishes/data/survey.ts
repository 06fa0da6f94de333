import { useCallback } from 'react';
import { useSurvicate } from '@/analytics/metrics';

/** Delay before the survey appears, in milliseconds, so that it doesn’t interrupt the guest. */
const DELAY = 6500;

export function useLateSurvey(name: string) {
  const { invokeEvent } = useSurvicate();
  return useCallback(() => void setTimeout(invokeEvent, DELAY, name), [invokeEvent, name]);
}
