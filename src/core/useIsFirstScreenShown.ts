import { startTransition, useEffect, useState } from 'react';
import { firstScreen, untouched } from '@/platform/firstScreen';

/**
 * Delay after the first screen has appeared, in milliseconds. A tap in this time isn’t slowed down
 * by the rendering of other parts.
 */
const HEAD_START = 300;

/**
 * Returns true once the first screen is visible and the guest isn’t touching it. Use it to render
 * less important parts later.
 */
export function useIsFirstScreenShown() {
  const [isShown, setIsShown] = useState(false);
  useEffect(() => {
    void firstScreen
      .then(() => new Promise(resolve => setTimeout(resolve, HEAD_START)))
      .then(untouched)
      .then(() => startTransition(() => setIsShown(true)));
  }, []);
  return isShown;
}
