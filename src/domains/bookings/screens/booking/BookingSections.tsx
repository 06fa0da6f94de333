import { useWishingTree, WishingTreeBanner } from '@/domains/festivity';
import { ExtrasSlider, ListPractical, usePracticalItems } from '@/domains/park';
import type { ReservationRecord } from '@/records/reservationRecord';
import { useUnitType } from '@/records/unitTypes';
import { useUser } from '@/session/userContext';
import { getAccommodationContent } from '../../rules/accommodationContent';
import { Checklists } from './Checklists';
import { KeyActions } from './KeyActions';

/** Shows the tasks and information for a current or upcoming booking. */
export function BookingSections({ reservation }: { reservation: ReservationRecord }) {
  const { parkCode, featuresEnabled } = reservation;
  const bookingReference = reservation.bookingReference ?? undefined;
  const { isLoggedIn } = useUser();
  const { wishingTreeEnabled } = useWishingTree({ bookingReference });
  const { unitType } = useUnitType(reservation);
  const practicalItems = usePracticalItems({
    parkCode,
    bookingReference,
    items: [
      getAccommodationContent(unitType).hasAny && { id: 'accommodation' },
      { id: unitType ? 'route-acco' : 'route-park' },
      reservation.holidayStarted && { id: 'report-damage' },
      { id: 'contact-reception' },
    ],
  });
  // A guest with a shared booking sees neither its tasks nor the actions for its digital key.
  const isOwn = reservation.type !== 'META';

  return (
    <>
      {isOwn && <Checklists reservation={reservation} />}
      <ListPractical items={practicalItems} />
      {wishingTreeEnabled && <WishingTreeBanner />}
      {isOwn && <KeyActions reservation={reservation} />}
      {isLoggedIn && featuresEnabled?.extras && (
        <ExtrasSlider showShowAll bookingReference={bookingReference} />
      )}
    </>
  );
}
