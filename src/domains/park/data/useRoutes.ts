import { useMetrics } from '@/app/analytics/metrics';
import { useText } from '@/app/i18n/texts';
import { useGetPark, useGetReservation } from '@/domains/bookings';
import { externalNavigateToLocation, useGetAccommodationGeoWithoutCache } from '@/domains/maps';

interface Options {
  parkCode?: string | null;
  bookingReference?: string;
}

/** The ways to a park and to the guest's own accommodation there, shown by the phone's map app. */
export function useRoutes({ parkCode, bookingReference }: Options) {
  const text = useText();
  const { logEvent } = useMetrics();
  const { data: park } = useGetPark({ parkCodeOverride: parkCode });
  const { data: reservation } = useGetReservation({ bookingReference });
  const getPosition = useGetAccommodationGeoWithoutCache({ selectedParkCode: parkCode });

  const toPark = () => {
    if (!park?.latitude || !park.longitude) return;
    const { latitude, longitude, name } = park;
    logEvent('ViewRouteToPark', { park: parkCode ?? '' });
    void externalNavigateToLocation({ latitude, longitude, name });
  };

  const toAccommodation = async () => {
    const { unitCode, unitTypeIndicator } = reservation ?? {};
    if (!park?.allowAccommodationNavigation || !unitCode) return toPark();
    const indicator = unitTypeIndicator ?? 'BUNGALOW';
    const position = await getPosition(unitCode, indicator).catch(() => null);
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

  return { toPark, toAccommodation };
}
