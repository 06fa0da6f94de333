import { View } from 'react-native';
import { useDeviceInfo } from '@/core/useDeviceInfo';
import { usePracticalItems } from '@/domains/park';
import { useChecklist, useCheckoutChecklist } from '@/domains/stay';
import { useText } from '@/i18n/texts';
import type { ReservationRecord } from '@/records/reservationRecord';
import { ListItems } from '@/ui/lists/ListItems';
import { spaceDefaults as space } from '@/ui/theme/scales';

/**
 * Shows the arrival tasks and the departure tasks. After the check-in, the departure tasks come
 * first.
 */
export function Checklists({ reservation }: { reservation: ReservationRecord }) {
  const bookingReference = reservation.bookingReference ?? undefined;
  const text = useText();
  const { isTablet } = useDeviceInfo();
  const checklist = useChecklist({ bookingReference, origin: 'booking' });
  const { checkoutChecklist } = useCheckoutChecklist({ bookingReference });
  const departure = usePracticalItems({
    parkCode: reservation.parkCode,
    bookingReference,
    items: [
      {
        id: 'departure-time',
        status: reservation.expectedDepartureDate ? 'complete' : 'incomplete',
        localImage: undefined,
        testId: 'departure-time',
      },
    ],
  });
  const lists = [
    { title: text('app.reservation.checkinChecklist'), items: checklist },
    {
      title: text('app.reservation.checkoutChecklist'),
      items: [...departure, ...checkoutChecklist],
    },
  ];
  if (reservation.status === 'ARRIVED' || reservation.status === 'DEPARTED') lists.reverse();
  return (
    <View style={isTablet && { flexDirection: 'row', gap: 2 * space.xl }}>
      {lists.map(list => (
        <View key={list.title} style={isTablet && { flex: 1 }}>
          <ListItems {...list} />
        </View>
      ))}
    </View>
  );
}
