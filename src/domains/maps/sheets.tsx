import { useText } from '@/i18n/texts';
import type { OfPark } from '@/records/parks';
import type { BottomSheetConfig } from '@/ui/sheet/config';
import { part } from './lazy';

const ParkMap = part('ParkMap');

export interface ParkMapProps extends OfPark {
  bookingReference?: string | undefined;
}

/** On the action pad the title has two lines. */
export const useParkMapTitle = () => useText()('app.actionpad.parkMap').replace('\n', ' ');

/** The drawn plan of a park. */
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
