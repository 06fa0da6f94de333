import { useEffect, useEffectEvent } from 'react';
import { useRootRoutes } from '@/core/rootRoutes';
import { useBottomSheet } from '@/ui/sheet/BottomSheetProvider';

/**
 * An open sheet lies above the screens: it would hide why the app does not go on. Also one that opens
 * by itself at the start, a moment after the app has stopped.
 */
export function useSheetGivesWay() {
  const isStopped = /(AppBlocked|AppDeprecated|ReAuthenticate)$/.test(useRootRoutes());
  const { isOpen, closeBottomSheet } = useBottomSheet();
  const close = useEffectEvent(closeBottomSheet);

  useEffect(() => {
    if (isStopped && isOpen) close();
  }, [isStopped, isOpen]);
}
