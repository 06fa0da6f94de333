import { useEffect, useEffectEvent } from 'react';
import { useBottomSheet } from '@/app/components/sheet/BottomSheetProvider';
import { useRootRoutes } from '@/app/core/rootRoutes';

/** An open sheet lies above the screens: it would hide why the app does not go on. */
export function useSheetGivesWay() {
  const isStopped = /(AppBlocked|AppDeprecated|ReAuthenticate)$/.test(useRootRoutes());
  const { isOpen, closeBottomSheet } = useBottomSheet();
  const close = useEffectEvent(() => isOpen && closeBottomSheet());

  useEffect(() => {
    if (isStopped) close();
  }, [isStopped]);
}
