import { useMetrics } from '@/analytics/metrics';
import { useText } from '@/i18n/texts';
import { useGetPark } from '@/records/park';
import { type OfPark, useListedPark } from '@/records/parks';
import { useGetReservation } from '@/records/reservation';
import { requestPosition } from './accommodationPosition';
import { externalNavigateToLocation } from './externalRoute';

type Indicator = 'BUNGALOW' | 'CAMPING';

/** Returns functions that show the route to a park or an accommodation in the phone's map app. */
export function useDirections({ parkCode }: OfPark) {
  const text = useText();
  const { logEvent } = useMetrics();
  const { data: park } = useGetPark({ parkCodeOverride: parkCode });
  const listed = useListedPark({ parkCode });

  const toPark = () => {
    // Uses the coordinates from the list of parks if the park's own record isn't loaded.
    const { latitude, longitude, name } = park ?? listed ?? {};
    if (!latitude || !longitude) return;
    logEvent('ViewRouteToPark', { park: parkCode ?? '' });
    void externalNavigateToLocation({ latitude, longitude, name });
  };

  /**
   * Shows the route to an accommodation. If its coordinates are unavailable, it shows the route to
   * the park.
   */
  const toUnit = async (unitCode?: string | null, indicator: Indicator = 'BUNGALOW') => {
    if (!park?.allowAccommodationNavigation || !unitCode) return toPark();
    const position = await requestPosition({
      parkCode: parkCode ?? '',
      accommodationNumber: unitCode,
      unitTypeIndicator: indicator,
    }).catch(() => null);
    if (!position) {
      logEvent('ShowBungalowRouteError', { parkId: park.id, park_name: park.name, unitCode });
      return toPark();
    }
    const { lat, lon } = position;
    if (!lat || !lon) return;
    const kind = indicator === 'CAMPING' ? 'app.forms.labels.campingNumber' : 'app.launcher.acco';
    logEvent('ViewRouteToBungalow', { bungalow_number: unitCode });
    void externalNavigateToLocation({
      latitude: lat,
      longitude: lon,
      name: `${text(kind)} ${unitCode}`,
    });
  };

  return { toPark, toUnit };
}

/**
 * Returns a function that shows the route to an accommodation. If the booking is for a pitch, the
 * function always shows the route to the park.
 */
export function useNavigateToAcco({
  bookingReference,
  parkCode,
}: OfPark & { bookingReference?: string | undefined }) {
  const { toPark, toUnit } = useDirections({ parkCode });
  const { data: reservation } = useGetReservation({ bookingReference });
  return {
    navigateToAcco: async (unitCode?: string | null, indicator?: Indicator) =>
      reservation?.unitTypeIndicator === 'CAMPING' ? toPark() : toUnit(unitCode, indicator),
    unitCode: bookingReference ? reservation?.unitCode : undefined,
  };
}
