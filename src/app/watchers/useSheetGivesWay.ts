import { useEffect } from 'react';
import { Keyboard } from 'react-native';
import { useRootRoutes } from '@/core/rootRoutes';
import { useBottomSheet } from '@/ui/sheet/BottomSheetProvider';

/**
 * An open sheet lies above the screens: it would hide why the app does not go on. Also one that opens
 * by itself at the start, a moment after the app has stopped. It comes back with what was typed there.
 */
export function useSheetGivesWay() {
  const isStopped = /AppBlocked|AppDeprecated|ReAuthenticate/.test(useRootRoutes());
  const { setAside } = useBottomSheet();

  useEffect(() => {
    if (isStopped) Keyboard.dismiss();
    setAside(isStopped);
  }, [isStopped, setAside]);
}
