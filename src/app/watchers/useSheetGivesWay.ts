import { useEffect, useEffectEvent } from 'react';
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
  const isCovered = /AppBlocked|AppDeprecated|ReAuthenticate|KeyShareAccept/.test(routes);
  const isCheckedIn = routes.includes('CheckinConfirmation');
  const { isOpen, setAside, closeBottomSheet } = useBottomSheet();

  useEffect(() => {
    if (isCovered) Keyboard.dismiss();
    setAside(isCovered);
  }, [isCovered, setAside]);

  // Who has scanned the pitch's code meanwhile needs no sheet that asks for the check-in.
  const close = useEffectEvent(() => isOpen && closeBottomSheet());
  useEffect(() => {
    if (isCheckedIn) close();
  }, [isCheckedIn]);
}
