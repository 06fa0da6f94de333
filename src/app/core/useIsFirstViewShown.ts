import { startTransition, useEffect, useState } from 'react';
import { firstView, untouched } from '@/platform/firstView';

/** For what may be drawn once the guest sees the app, and never holds up what a touch opens. */
export function useIsFirstViewShown() {
  const [isShown, setIsShown] = useState(false);
  useEffect(() => {
    void firstView.then(untouched).then(() => startTransition(() => setIsShown(true)));
  }, []);
  return isShown;
}
