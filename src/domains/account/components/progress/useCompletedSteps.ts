import { useState } from 'react';

/**
 * Minimum duration of a step, in milliseconds, so that the steps are readable after a quick
 * sign-in.
 */
export const STEP_TIME = 1200;

/**
 * Returns the number of completed steps. `complete` takes effect after the time of all previous
 * steps.
 */
export function useCompletedSteps(start = 0) {
  const [completed, setCompleted] = useState(start);
  const [complete] = useState(() => (step: number) => {
    setTimeout(() => setCompleted(count => Math.max(count, step)), step * STEP_TIME);
  });
  return { completed, complete };
}
