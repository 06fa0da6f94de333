import { useState } from 'react';

/**
 * Minimum duration of a step, in milliseconds, so that the steps are readable after a quick
 * sign-in.
 */
export const STEP_TIME = 1200;

/**
 * Returns the number of completed steps, and a function that completes step n after `n * STEP_TIME`
 * milliseconds. The delay lets the guest see each step, even if all steps are done at once.
 */
export function useCompletedSteps(start = 0) {
  const [completed, setCompleted] = useState(start);
  const [complete] = useState(() => (step: number) => {
    setTimeout(() => setCompleted(count => Math.max(count, step)), step * STEP_TIME);
  });
  return { completed, complete };
}
