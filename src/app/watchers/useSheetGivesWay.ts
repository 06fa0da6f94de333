import { useEffect } from 'react';
import { Keyboard } from 'react-native';
import { useRootRoutes } from '@/core/rootRoutes';
import { useBottomSheet } from '@/ui/sheet/BottomSheetProvider';

/**
 * Hides the open bottom sheet while a more important full screen is open, such as the sign-in. The
 * bottom sheet keeps its content and becomes visible again afterwards.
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
