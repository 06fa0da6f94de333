import type { BottomSheetConfig } from '@/app/components/sheet/config';
import { useText } from '@/app/i18n/texts';
import { part } from './lazy';

const AttachReservation = part('AttachReservation');

/** With these every screen opens the sheet in which a guest adds a booking. */
export function useAttachReservationSheet(): BottomSheetConfig {
  const text = useText();
  return {
    key: 'attach-reservation',
    component: AttachReservation,
    title: text('app.reservation.add'),
    keyboardShouldPersistTaps: 'handled',
  };
}
