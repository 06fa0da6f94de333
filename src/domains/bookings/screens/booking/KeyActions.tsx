import { useKeyListItems, useKeyStatus } from '@/domains/key';
import { useArrivalTasks } from '@/domains/stay';
import { useText } from '@/i18n/texts';
import type { ReservationRecord } from '@/records/reservationRecord';
import { ListItems } from '@/ui/lists/ListItems';

/** Lists the actions for the digital key, when the guest can use it. */
export function KeyActions({ reservation }: { reservation: ReservationRecord }) {
  const bookingReference = reservation.bookingReference ?? undefined;
  const text = useText();
  const { keyShown } = useKeyStatus({ bookingReference });
  const { blockingTasks } = useArrivalTasks({ bookingReference });
  const pick = useKeyListItems({ reservation, showAllInCombi: false });
  const { status } = reservation;
  // Before the check-in, an open task such as the payment blocks the digital key. After the
  // check-in, it no longer does.
  const isHeldBack = blockingTasks > 0 && status !== 'ARRIVED';
  if (!keyShown || isHeldBack || status === 'DEPARTED') return null;
  return (
    <ListItems
      title={text('app.key.key.title')}
      items={pick('use-key', 'key-share', 'key-instructions', 'key-issue')}
    />
  );
}
