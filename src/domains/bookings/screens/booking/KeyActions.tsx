import { ListItems } from '@/app/components/lists/ListItems';
import { useText } from '@/app/i18n/texts';
import type { ReservationRecord } from '@/app/records/reservationRecord';
import { useKeyListItems, useKeyStatus } from '@/domains/key';
import { useArrivalTasks } from '@/domains/stay';

/** What the guest can do with the key, once nothing stands in the way of using it. */
export function KeyActions({ reservation }: { reservation: ReservationRecord }) {
  const bookingReference = reservation.bookingReference ?? undefined;
  const text = useText();
  const { keyShown } = useKeyStatus({ bookingReference });
  const { blockingTasks } = useArrivalTasks({ bookingReference });
  const pick = useKeyListItems({ reservation, showAllInCombi: false });
  const { status } = reservation;
  // A payment that becomes due during the stay locks no door.
  const isHeldBack = blockingTasks > 0 && status !== 'ARRIVED';
  if (!keyShown || isHeldBack || status === 'DEPARTED') return null;
  return (
    <ListItems
      title={text('app.key.key.title')}
      items={pick('use-key', 'key-share', 'key-instructions', 'key-issue')}
    />
  );
}
