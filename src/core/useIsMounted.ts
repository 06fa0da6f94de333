import { useEffect, useRef } from 'react';

/** For what ends late: whether whoever began it is still there. The guest may have gone on meanwhile. */
export function useIsMounted() {
  const isShown = useRef(true);
  useEffect(() => {
    isShown.current = true;
    return () => {
      isShown.current = false;
    };
  }, []);
  return isShown;
}
