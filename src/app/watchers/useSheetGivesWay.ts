import { useEffect } from 'react';
import { Keyboard } from 'react-native';
import { useRootRoutes } from '@/core/rootRoutes';
import { useBottomSheet } from '@/ui/sheet/BottomSheetProvider';

/**
 * An open sheet lies above the screens: it would hide why the app does not go on, or what a link has opened.
 * Also one that opens by itself at the start, a moment after the app has stopped. It comes back with what was
 * typed there.
 */
export function useSheetGivesWay() {
  const routes = useRootRoutes();
  const isCovered =
    /AppBlocked|AppDeprecated|ReAuthenticate|KeyShareAccept|CheckinConfirmation/.test(routes);
  const { setAside } = useBottomSheet();

  useEffect(() => {
    if (isCovered) Keyboard.dismiss();
    setAside(isCovered);
  }, [isCovered, setAside]);
}
