import { useMapState } from '@/core/mapState';
import { navigateAsync } from '@/core/navigation';
import { isAndroid } from '@/platform/build';
import { useGetPark } from '@/records/park';
import type { OfPark } from '@/records/parks';
import { usePopup } from '@/ui/popup/PopupProvider';
import { useSheetOpener } from '@/ui/sheet/BottomSheetProvider';
import { part } from '../lazy';
import { type ParkMapProps, useParkMapSheet } from '../sheets';

const MapTypePopup = part('MapTypePopup');

/**
 * Returns a function that opens the interactive map. Use it instead of `navigate`, because on
 * Android it also hides the tabs behind the map.
 */
export function useOpenInteractiveMap() {
  const { setMapOpened } = useMapState();
  return ({ parkCode }: OfPark) => {
    if (!parkCode) return;
    if (isAndroid) setMapOpened(true);
    void navigateAsync('InteractiveMapLibre', { parkCode });
  };
}

/**
 * Returns a function that opens the printed or the interactive map of a park. The first time, it
 * asks the guest which of them to open.
 */
export function useOpenParkMap(props: ParkMapProps) {
  const { data: park } = useGetPark({ parkCodeOverride: props.parkCode });
  const { mapTypeIsSelected, selectedMapType } = useMapState();
  const openBottomSheet = useSheetOpener();
  const { openPopup } = usePopup();
  const openInteractiveMap = useOpenInteractiveMap();
  const plan = useParkMapSheet(props);

  const open = {
    legacy: () => openBottomSheet(plan),
    interactive: () => openInteractiveMap(props),
  };
  return () => {
    if (!park?.interactiveMapEnabled) return open.legacy();
    if (mapTypeIsSelected) return open[selectedMapType]();
    openPopup({ key: 'select-map-type', component: <MapTypePopup open={open} /> });
  };
}
