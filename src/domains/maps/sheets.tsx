import { useText } from '@/i18n/texts';
import type { OfPark } from '@/records/parks';
import type { BottomSheetConfig } from '@/ui/sheet/config';
import { part } from './lazy';

const ParkMap = part('ParkMap');

export interface ParkMapProps extends OfPark {
  bookingReference?: string | undefined;
}

/**
 * Returns the title of a park's map. The translated text contains a line break for the large button
 * on the Start tab. The title has a space instead.
 */
export const useParkMapTitle = () => useText()('app.actionpad.parkMap').replace('\n', ' ');

/** Returns the bottom sheet with the printed map of a park. */
export function useParkMapSheet(props: ParkMapProps): BottomSheetConfig {
  return {
    title: useParkMapTitle(),
    fullHeight: true,
    disableScroll: true,
    delay: 300,
    panHandleOnly: true,
    component: () => <ParkMap {...props} />,
  };
}
