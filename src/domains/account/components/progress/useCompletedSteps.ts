import { useState } from 'react';

/** Milliseconds that a step takes at least: an instant sign-in still reads as a sequence. */
export const STEP_TIME = 1200;

/** How many steps are done. A step never counts before its turn, and never lowers the count. */
export function useCompletedSteps(start = 0) {
  const [completed, setCompleted] = useState(start);
  const [complete] = useState(() => (step: number) => {
    setTimeout(() => setCompleted(count => Math.max(count, step)), step * STEP_TIME);
  });
  return { completed, complete };
}
