import { Suspense } from 'react';
import type { BottomSheetConfig } from '@/app/components/sheet/config';
import { useText } from '@/app/i18n/texts';
import { part } from './lazy';

const AttachReservation = part('AttachReservation');

const AttachSheet = () => (
  <Suspense>
    <AttachReservation />
  </Suspense>
);

/** With these every screen opens the sheet in which a guest adds a booking. */
export function useAttachReservationSheet(): BottomSheetConfig {
  const text = useText();
  return { key: 'attach-reservation', component: AttachSheet, title: text('app.reservation.add') };
}
