import { useText } from '@/i18n/texts';
import type { BottomSheetConfig } from '@/ui/sheet/config';
import { part } from './lazy';

const AttachReservation = part('AttachReservation');

export function useAttachReservationSheet(): BottomSheetConfig {
  const text = useText();
  return {
    key: 'attach-reservation',
    component: AttachReservation,
    title: text('app.reservation.add'),
    keyboardShouldPersistTaps: 'handled',
  };
}
