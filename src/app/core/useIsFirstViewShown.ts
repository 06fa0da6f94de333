import { startTransition, useEffect, useState } from 'react';
import { firstView } from '@/platform/firstView';

/** For what may be drawn once the guest sees the app, and never holds up a touch. */
export function useIsFirstViewShown() {
  const [isShown, setIsShown] = useState(false);
  useEffect(() => {
    void firstView.then(() => startTransition(() => setIsShown(true)));
  }, []);
  return isShown;
}
