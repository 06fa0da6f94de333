import { startTransition, useEffect, useState } from 'react';
import { firstScreen, untouched } from '@/platform/firstScreen';

/** Milliseconds that belong to a guest who knows where to go, and taps as soon as there is a button. */
const HEAD_START = 300;

/** For what may be drawn once the guest sees the app, and never holds up what a touch opens. */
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
