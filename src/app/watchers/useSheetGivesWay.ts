import { useEffect } from 'react';
import { Keyboard } from 'react-native';
import { useRootRoutes } from '@/core/rootRoutes';
import { useBottomSheet } from '@/ui/sheet/BottomSheetProvider';

/**
 * Hides an open bottom sheet while a full screen is open that the guest must see. The sheet keeps
 * its content and becomes visible again afterwards.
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
