import contactReception from '@/assets/images/blur-images/contact-met-receptie.jpg';
import checkoutNow from '@/assets/images/blur-images/nu-uitchecken.jpg';
import goodToKnow from '@/assets/images/blur-images/parkplattegrond.jpg';
import details from '@/assets/images/blur-images/reserveringsdetails.jpg';
import toAccommodation from '@/assets/images/blur-images/route-naar-accommodatie.jpg';
import toPark from '@/assets/images/blur-images/route-naar-het-park.jpg';
import reportDamage from '@/assets/images/blur-images/schade-melden.jpg';
import departureTime from '@/assets/images/blur-images/uitcheckmoment-doorgeven.jpg';
import { useOpenParkMap } from '@/domains/maps';
import { useStaySheets } from '@/domains/stay';
import { useText } from '@/i18n/texts';
import type { OfPark } from '@/records/parks';
import { useGetReservation } from '@/records/reservation';
import type { ListItem } from '@/ui/lists/ListItem';
import { useExpectedDeparture } from './expectedDeparture';
import { useRoutes } from './useRoutes';

export type PracticalItemId =
  | 'reservation-details'
  | 'accommodation'
  | 'report-damage'
  | 'contact-reception'
  | 'good-to-know'
  | 'route-park'
  | 'route-acco'
  | 'parkmap'
  | 'departure-time'
  | 'checkout-now';

export type PracticalItem = ListItem & { id: PracticalItemId };

interface Options extends OfPark {
  /**
   * Rows that a screen needs, in the order in which they are shown. Properties other than `id`
   * override the defaults of the row.
   */
  items: (PracticalItem | false | null | undefined)[];
  bookingReference?: string;
}

/**
 * Returns list rows with links that are useful during a stay, such as the route to the park. Rows
 * that don't apply to the booking are left out.
 */
export function usePracticalItems({ items, ...stay }: Options): PracticalItem[] {
  const catalogue = useCatalogue(stay);
  return items.flatMap(wanted => {
    const item = wanted && catalogue[wanted.id];
    return item ? [{ ...item, blurImage: true, ...wanted } as PracticalItem] : [];
  });
}

function useCatalogue({
  parkCode: known,
  bookingReference,
}: Omit<Options, 'items'>): Partial<Record<PracticalItemId, ListItem>> {
  const text = useText();
  const parkCode = known ?? '';
  const { data: reservation } = useGetReservation({ bookingReference });
  const routes = useRoutes({ parkCode, bookingReference });
  const openParkMap = useOpenParkMap({
    parkCode,
    // Passes the booking only to the map of the booked park. That map offers the route to the
    // guest's accommodation.
    bookingReference:
      (reservation?.parkCode === parkCode && reservation?.bookingReference) || undefined,
  });
  const expectedDeparture = useExpectedDeparture(reservation);
  const sheet = useStaySheets();
  const stay = { bookingReference: reservation?.bookingReference ?? undefined };
  const isCamping = reservation?.unitTypeIndicator === 'CAMPING';

  return {
    'reservation-details': {
      title: text('app.practical.reservation.title'),
      subtitle: text('app.practical.reservation.subtitle'),
      icon: 'reservation-details',
      localImage: details,
      // If several accommodations were booked together, the guest has to select one in the list of
      // bookings.
      ...(reservation?.combiReference
        ? { navigateTo: 'BottomTabs', navigateParams: { screen: 'BookingsTab' } }
        : { navigateTo: 'Reservation' }),
    },
    accommodation: {
      title: text('app.reservation.myAccommodation.title'),
      subtitle: text('app.reservation.myAccommodation.subtitle'),
      icon: 'reservation-details',
      localImage: details,
      navigateTo: 'Accommodation',
      navigateParams: { bookingReference },
      testId: 'accommodation',
    },
    'report-damage': isCamping
      ? undefined
      : {
          title: text('app.practical.damageReport.title'),
          subtitle: text('app.practical.damageReport.subtitle'),
          icon: 'report-damage',
          localImage: reportDamage,
          bottomSheet: sheet('report-damage', { bookingReference }),
          testId: 'report-damage',
        },
    'contact-reception': {
      title: text('app.practical.reception.title'),
      subtitle: text('app.practical.reception.subtitle'),
      icon: 'call',
      localImage: contactReception,
      navigateTo: 'ContactAndInfo',
      navigateParams: { parkCode },
    },
    'good-to-know': {
      title: text('app.practical.goodToKnow.title'),
      subtitle: text('app.practical.goodToKnow.subtitle'),
      icon: 'information-circular',
      localImage: goodToKnow,
      navigateTo: 'AtThePark',
      navigateParams: { parkCode, category: 'goodToKnow' },
    },
    'route-park': {
      title: text('app.practical.routePark.title'),
      subtitle: text('app.practical.routePark.subtitle'),
      icon: 'navigate',
      localImage: toPark,
      external: true,
      onPress: routes.toPark,
    },
    'route-acco': {
      title: text(
        isCamping ? 'app.practical.routeAcco.title.camping' : 'app.practical.routeAcco.title',
      ),
      subtitle: text(
        isCamping ? 'app.practical.routeAcco.subtitle.camping' : 'app.practical.routeAcco.subtitle',
      ),
      icon: 'navigate',
      localImage: toAccommodation,
      onPress: () => void routes.toAccommodation(),
      testId: 'route-acco',
    },
    parkmap: {
      title: text('app.practical.parkMap.title'),
      subtitle: text('app.practical.parkMap.subtitle'),
      icon: 'map',
      localImage: goodToKnow,
      onPress: openParkMap,
      testId: 'parkmap',
    },
    'departure-time': {
      title: text('app.reservation.unknownDepartureDate'),
      subtitle: expectedDeparture,
      icon: 'clock',
      localImage: departureTime,
      bottomSheet: sheet('departure-time', stay),
      disabled: reservation?.status === 'DEPARTED',
    },
    'checkout-now': {
      title: text('app.launcher.checkoutNow'),
      icon: 'check-out-small',
      localImage: checkoutNow,
      bottomSheet: sheet('checkout-now', stay),
    },
  };
}
